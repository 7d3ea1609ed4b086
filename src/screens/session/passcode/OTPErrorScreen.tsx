/*
 * Shows the end of the line for a member whose passcode was refused for good: a title, a text and
 * one button that opens the support messenger. The reason that came with the navigation picks the
 * set of texts, and the phone's back button is taken over while the screen is mounted.
 */
import {useEffect} from 'react'
import {ScrollView, useWindowDimensions} from 'react-native'
import {useIntercom} from '@/store/members/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {Button} from '@/onboarding-kit/molecules/Button'
import {useScreenParams} from '@/routing/screen'
import {backButton} from '@/platform/backButton'
import {OTP_OVER_RESEND_LIMIT_MESSAGE} from './otpService'

/** Only our support can help from here: there is no way back. */
export const OTPErrorScreen = () => {
  const {t} = useTranslation('otpActivation')
  const {errorType} = useScreenParams('OTPErrorScreen')
  const {displayMessenger} = useIntercom()
  const {height} = useWindowDimensions()
  // Any reason other than the resend limit reads as too many attempts, so a further reason needs
  // its own case here.
  const reason = errorType === OTP_OVER_RESEND_LIMIT_MESSAGE ? 'overResendLimit' : 'tooManyAttempts'
  // Whatever `subscribe` returns becomes the effect's cleanup, and the empty list keeps it to one
  // subscription per mount.
  useEffect(() => backButton.subscribe(() => true), [])

  return (
    <ScrollView contentContainerStyle={{flexGrow: 1}}>
      <Box px={20} pb={20} pt={height * 0.2}>
        <Svg source="Dice" width={140} height={140} mb={30} />
        <Text fontSize={24} fontFamily="black" accessibilityRole="header">
          {t(`${reason}.title`)}
        </Text>
        <Text variant="body1-book" mt={30} mb={height * 0.1}>
          {t(`${reason}.description`)}
        </Text>
        <Button onPress={() => void displayMessenger()}>{t(`${reason}.button`)}</Button>
      </Box>
    </ScrollView>
  )
}
