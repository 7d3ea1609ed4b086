import {useEffect, useEffectEvent} from 'react'
import type {SignUpStepProps} from './types'

/** Names the header whenever the step comes into view; the name stays until another step gives its own. */
export const useShownTitle = (
  title: string,
  {isPageShowing, setHeaderTitle}: Pick<SignUpStepProps, 'isPageShowing' | 'setHeaderTitle'>,
) => {
  const nameHeader = useEffectEvent(() => setHeaderTitle(title))
  useEffect(() => {
    if (isPageShowing) nameHeader()
  }, [isPageShowing])
}
