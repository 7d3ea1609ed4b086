/*
 * Lets the member ask for another passcode and tells them when the present one has expired. A
 * press sends the request through `resendOTPCode`; its answer leads either to `onSent` and a green
 * toast, or, when a limit has been reached, to the error screen with that reason. Whether the code
 * has expired is the parent's knowledge and only changes the wording and the colour.
 */
import {useState} from 'react'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {navigate} from '@/navigation/navigation'
import {LiveRegion} from '@/overlays/LiveRegion'
import {useToastHost} from '@/overlays/toast/ToastHostContext'
import {
  MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE,
  OTP_OVER_RESEND_LIMIT_MESSAGE,
  resendOTPCode,
} from './otpService'

interface ResendCodeProps {
  isExpired: boolean
  /**
   * Called after the back end has agreed to a new code and before the toast appears.
   */
  onSent: () => void
}

const SentToast = ({message}: {message: string}) => (
  <Box backgroundColor="green" borderRadius={8} width="95%" alignSelf="center" p={30}>
    <Text variant="body1-bold" color="black" textAlign="center">
      {message}
    </Text>
  </Box>
)

/** The line below the passcode that asks for another one. */
export const ResendCode = ({isExpired, onSent}: ResendCodeProps) => {
  const {t} = useTranslation('otpActivation')
  const {showToast} = useToastHost()
  const [isSending, setSending] = useState(false)

  const resend = async () => {
    setSending(true)
    // A failed request comes back as a text instead of a rejection, so the next line runs then too
    // and the link becomes usable again.
    const refusal = await resendOTPCode()
    setSending(false)
    // The comparison must be with `undefined`: a refusal without a reason is an empty text, which
    // a plain truth test would take for success.
    if (refusal === undefined) {
      onSent()
      showToast(<SentToast message={t('resendSuccess')} />)
    } else if (
      refusal === MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE ||
      refusal === OTP_OVER_RESEND_LIMIT_MESSAGE
    ) {
      // The reason travels along because `OTPErrorScreen` chooses its texts by it.
      navigate('OTPErrorScreen', {errorType: refusal})
    }
  }

  const color = isExpired ? 'errorRed' : 'black'
  // The announcement is `false` until the code expires, then the same text that is shown.
  return (
    <LiveRegion style={{marginVertical: 20}} announcement={isExpired && t('codeExpiredMessage')}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center">
        <Text variant="body1-book" color={color}>
          {`${t(isExpired ? 'codeExpiredMessage' : 'resendDescription')} `}
        </Text>
        <TouchableBox
          accessibilityRole="link"
          accessibilityLabel="Resend Code"
          disabled={isSending}
          hitSlop={14}
          onPress={() => void resend()}
        >
          <Text variant="body1-bold" textDecoration="underline" color={color}>
            {t('resendLink')}
          </Text>
        </TouchableBox>
      </Box>
      {isExpired ? null : (
        <Text variant="body1-book" mt={5}>
          {t('expireDescription')}
        </Text>
      )}
    </LiveRegion>
  )
}
