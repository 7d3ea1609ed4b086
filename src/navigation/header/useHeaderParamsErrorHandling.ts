/*
 * Logs an error when a screen asks for both header rows, or for a secondary element without the
 * title row. It returns nothing and changes no parameter.
 */
import {useEffect, useEffectEvent} from 'react'
import type {HeaderParams} from '../headerParams'

/** Tells the developer of parameters that contradict each other; the header draws them as asked. */
export const useHeaderParamsErrorHandling = (params: HeaderParams, screen: string) => {
  const {showHeaderTitleContent, showWalletContent} = params

  // The two checks are independent. As an effect event it reads the latest params and screen name,
  // though the effect doesn't depend on them.
  const check = useEffectEvent(() => {
    const context = {component: 'Header', screen}
    if (showHeaderTitleContent && showWalletContent) {
      console.error(
        'Can not display both the Title content and the Wallet content within the Header.',
        context,
      )
    }
    if (params.showTitleSecondaryElement && !showHeaderTitleContent) {
      console.error(
        "Can not display Title content secondary element as 'showHeaderTitleContent' was marked as false.\n Please enable the 'showHeaderTitleContent' property as well.",
        context,
      )
    }
  })

  useEffect(() => check(), [showHeaderTitleContent, showWalletContent])
}
