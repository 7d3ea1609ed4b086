/*
 * Takes a four-digit passcode, submits it as soon as it is complete and goes on to the next page
 * when it is accepted. The form owns the code and the last refusal; its error text is worked out
 * from them at each render. Refusals come back from the service as messages, and undefined means
 * success. An expired code is told by the line that asks for another one, which empties the form
 * once a new code has been sent. Too many attempts lead to OTPErrorScreen instead.
 */
import {useState} from 'react'
import type {IFormFlowComponentProps} from '@/components/form-flow/types'
import {useStay} from '@/components/useStay'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {theme} from '@/design-system/theme/theme'
import {navigate} from '@/routing/navigation'
import {useIsStillShown} from '@/routing/screen'
import {Button} from '@/onboarding-kit/molecules/Button'
import {InputCode} from '@/onboarding-kit/molecules/InputCode'
import {LiveRegion} from '@/design-system/components/LiveRegion'
import {useToastHost} from '@/overlays/toast/ToastHostContext'
import {mail} from '@/platform/mail'
import {
  MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE,
  OTP_OVER_RESEND_LIMIT_MESSAGE,
  resendOTPCode,
  OTP_CODE_EXPIRED_MESSAGE,
  OTP_CODE_NOT_VALID_MESSAGE,
  submitOTPCode,
} from './otpService'

interface ResendCodeProps {
  isExpired: boolean
  /** Another code would make the one that is being checked invalid. */
  isChecking: boolean
  onSent: () => void
}

/**
 * Takes plain text only, so that the whole toast is one translated sentence.
 */
const SentToast = ({children}: {children: string}) => (
  <Box backgroundColor="green" borderRadius={8} width="95%" alignSelf="center" p={30}>
    <Text variant="body1-bold" color="black" textAlign="center">
      {children}
    </Text>
  </Box>
)

/** The line below the passcode that asks for another one. */
const ResendCode = ({isExpired, isChecking, onSent}: ResendCodeProps) => {
  const {t} = useTranslation('otpActivation')
  const {showToast} = useToastHost()
  const [isSending, setSending] = useState(false)
  const isStillShown = useIsStillShown()

  // The button rests while this runs, so one press can't overlap with another. Refusals other than
  // the two limits show nothing and leave the link ready for another try.
  const resend = async () => {
    setSending(true)
    const refusal = await resendOTPCode()
    setSending(false)
    // The answer may come after the user has moved on, and must then neither show a toast nor
    // navigate.
    if (!isStillShown()) return
    if (refusal === undefined) {
      // The form is emptied before the toast appears, ready for the code it announces.
      onSent()
      showToast(<SentToast>{t('resendSuccess')}</SentToast>)
    } else if (
      refusal === MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE ||
      refusal === OTP_OVER_RESEND_LIMIT_MESSAGE
    ) {
      // The refusal message itself tells the error screen which of the two limits was reached.
      navigate('OTPErrorScreen', {errorType: refusal})
    }
  }

  const color = isExpired ? 'errorRed' : 'black'
  // Rests for a running resend as well as for a running check of the typed code.
  const isResting = isSending || isChecking
  return (
    <LiveRegion style={{marginVertical: 20}} announcement={isExpired && t('codeExpiredMessage')}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center">
        <Text variant="body1-book" color={color}>
          {`${t(isExpired ? 'codeExpiredMessage' : 'resendDescription')} `}
        </Text>
        <TouchableBox
          accessibilityRole="link"
          accessibilityLabel="Resend Code"
          disabled={isResting}
          hitSlop={14}
          onPress={() => void resend()}
        >
          <Text variant="body1-bold" textDecoration="underline" color={isResting ? 'textDisabled' : color}>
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

/**
 * Used for the placeholder, the cut in change and the moment of submission, so these agree when it
 * is altered.
 */
const CODE_LENGTH = 4

/**
 * Four digits have three gaps between them, which makes the code 4 * 21.6 + 3 * 20 = 146.4 wide.
 * On a screen 390 wide, with 20 of padding on each side, it starts at (390 - 40 - 146.4) / 2 =
 * 101.8 inside the box.
 */
const LETTER_SPACING = 20
/** All digits are equally wide at the field's size. */
const CODE_WIDTH = CODE_LENGTH * 21.6 + (CODE_LENGTH - 1) * LETTER_SPACING

/** Proves the e-mail address with the passcode that was sent to it; the fourth digit sends it off. */
export const OTPActivation = ({goToNextPage}: Pick<IFormFlowComponentProps, 'goToNextPage'>) => {
  const {t} = useTranslation('otpActivation')
  // The whole code stands in the middle, and each digit in its place from the first press on.
  const codeStart = (useScreenWidth() - 2 * 20 - CODE_WIDTH) / 2
  // Never holds white space or more than four characters, since change cleans the text before
  // storing it.
  const [code, setCode] = useState('')
  // Turns true only when four characters have been entered, so nobody is told off while still
  // typing the first code.
  const [isTouched, setTouched] = useState(false)
  // The service's message for the last submitted code, undefined when there is none or the code
  // has been edited since.
  const [refusal, setRefusal] = useState<string>()
  const [isSubmitting, setSubmitting] = useState(false)
  useStay({isLoading: isSubmitting})
  const isStillShown = useIsStillShown()

  // Called only with four digits. Submitting ends before the result is judged, so the form can be
  // used again after a refusal.
  const activate = async (typed: string) => {
    setSubmitting(true)
    const reason = await submitOTPCode(parseInt(typed, 10))
    setSubmitting(false)
    if (reason === undefined) return goToNextPage()
    setRefusal(reason)
    // Only this refusal leaves the screen, and only while it is still shown. The others stay in
    // the state, for explain or for the expiry line.
    if (reason === MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE && isStillShown())
      navigate('OTPErrorScreen', {errorType: MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE})
  }

  // Works on the cleaned text: "12 34 5" becomes "1234" and is submitted, while "12 3" becomes
  // "123" and waits for one more digit.
  const change = (text: string) => {
    // Mails write a code with spaces, which would take the place of its last digits.
    const typed = text.replace(/\s/g, '').slice(0, CODE_LENGTH)
    // A phone that fills the code in by itself may do so twice.
    if (typed === code) return
    setCode(typed)
    // A refusal belongs to the code that was sent, so the first edit removes its message.
    setRefusal(undefined)
    if (typed.length < CODE_LENGTH) return
    setTouched(true)
    // The whole text is tested because parseInt would read "12a4" as 12. Such a code isn't sent,
    // and explain asks for digits.
    if (/^\d+$/.test(typed)) void activate(typed)
  }

  /** The code before is dead, and a full field would take no other. */
  const startAgain = () => {
    setCode('')
    // Otherwise the emptied field would at once complain that a code is required.
    setTouched(false)
    setRefusal(undefined)
  }

  // Refusals come before the form's own checks, as they concern a code that already passed those.
  // The result is the error text of the field, or undefined for none.
  const explain = () => {
    // The line below the field tells of the expiry, so the field doesn't repeat it.
    if (refusal === OTP_CODE_EXPIRED_MESSAGE) return undefined
    if (refusal === OTP_CODE_NOT_VALID_MESSAGE) return t('wrongCodeMessage')
    if (refusal !== undefined) return t('unknownError')
    if (!isTouched) return undefined
    // Reached when a code was complete once and has been deleted since.
    if (code === '') return t('codeValidation.required')
    return /^\d+$/.test(code) ? undefined : t('codeValidation.mustBeDigits')
  }

  return (
    <Box p={20}>
      <Text fontSize={24} fontFamily="black" accessibilityRole="header">
        {t('title')}
      </Text>
      <Text variant="body1-book" my={20}>
        {t('description')}
      </Text>
      <InputCode
        accessibilityLabel="input passcode"
        value={code}
        placeholder={'–'.repeat(CODE_LENGTH)}
        placeholderTextColor={theme.colors.mediumGrey}
        onChangeText={change}
        letterSpacing={LETTER_SPACING}
        pl={codeStart}
        pr={0}
        isChecked={isSubmitting}
        inputMode="numeric"
        autoComplete="one-time-code"
        error={explain()}
      />
      <ResendCode
        isExpired={refusal === OTP_CODE_EXPIRED_MESSAGE}
        isChecking={isSubmitting}
        onSent={startAgain}
      />
      <Button
        variant="secondary"
        onPress={() => void mail.openInbox('What app would you like to open?').catch(() => undefined)}
      >
        {t('openEmailButton')}
      </Button>
    </Box>
  )
}
