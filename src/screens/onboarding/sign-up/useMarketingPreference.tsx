import {useEffect, useEffectEvent} from 'react'
import {Config} from '@/core/config/Config'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {openPage} from '@/platform/links/openPage'
import {beginPageMove} from '@/routing/pageMoves'
import {analyticsService} from '@/core/analytics/analyticsService'
import type {SignUpStepProps} from './types'

const Skip = ({onPress}: {onPress: () => void}) => (
  <TouchableBox
    accessibilityLabel="Skip"
    width={48}
    height={48}
    alignItems="center"
    justifyContent="center"
    onPress={onPress}
  >
    <Text fontFamily="bold" fontSize={14} color="black">
      Skip
    </Text>
  </TouchableBox>
)

/** The second tap of whoever taps "Skip" twice lands on the "Close" that has taken its place. */
const SECOND_TAP = 500

/** Marketing messages are allowed by the page's button, or declined by "Skip" in the header's corner. */
export const useMarketingPreference = ({
  isPageShowing,
  setSecondaryHeaderElement,
  addToFormData,
  goToNextPage,
}: SignUpStepProps) => {
  const choose = (marketingPerference: boolean) => {
    addToFormData({marketingPerference})
    goToNextPage()
  }
  const skip = () => {
    choose(false)
    // Until then the header takes no presses, as while the page slides.
    setTimeout(beginPageMove(), SECOND_TAP)
  }
  const offerSkip = useEffectEvent((isOffered: boolean) =>
    setSecondaryHeaderElement(isOffered ? <Skip onPress={skip} /> : undefined),
  )

  useEffect(() => analyticsService.trackAttribution('parent_pwd_submitted'), [])
  useEffect(() => {
    if (!isPageShowing) return
    offerSkip(true)
    return () => offerSkip(false)
  }, [isPageShowing])

  return {allow: () => choose(true), openWebsite: () => openPage(Config.ZUNTO_WEBSITE)}
}
