/*
 * Draws the newer sign-in screen from the state that `SignInContainer` hands to its child
 * function. The main button and the keyboard's submit key both lead back into the container, which
 * sends the request; submitting is always a password sign-in, even while the button offers
 * biometrics. A failure returns through the store, and `useLoginError` turns it into the text at
 * the password field or, for one kind, also opens a separate screen. A parent who has signed in
 * half-way through the sign-up is led on by `useSuccessfulSignInNavigation`.
 */
import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {Button} from '@/onboarding-kit/molecules/Button'
import {Checkbox} from '@/onboarding-kit/molecules/Checkbox'
import {ZuntoInput} from '@/onboarding-kit/organisms/ZuntoInput'
import {navigate} from '@/routing/navigation'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useAppSelector} from '@/store/hooks'
import {selectLoginErrorAction} from '@/store/members/requestSelectors'
import {useNewFailure} from '@/store/requests/useNewFailure'
import {describeLoginError, MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE} from './describeLoginError'
import {SignInContainer} from './SignInContainer'
import {SignInHeaderLogo} from './SignInHeaderLogo'
import {useSuccessfulSignInNavigation} from './useSuccessfulSignInNavigation'

/**
 * Reads the same failure twice: `error` follows the store and gives the lasting text, while
 * `refusal` only sets off the navigation. Without a failure the text is empty, which the screen
 * turns into no error at all.
 */
const useLoginError = () => {
  const {t} = useTranslation('signIn')
  const error = describeLoginError(useAppSelector(selectLoginErrorAction))
  const refusal = useNewFailure(selectLoginErrorAction)

  // Whoever has gone on to sign up would lose that.
  const isFocused = useIsFocused()
  // An effect event sees the current focus without making it a dependency of the effect below.
  const explain = useEffectEvent(() => {
    if (isFocused && describeLoginError(refusal) === 'tooManyPasscodes')
      navigate('OTPErrorScreen', {errorType: MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE})
  })
  // Depends on the refusal alone. If focus counted too, coming back to this screen with the same
  // refusal would open the error screen again.
  useEffect(() => explain(), [refusal])

  if (!error) return ''
  if (error === 'locked') return t('errorMessage.blacklisted')
  if (error === 'refused') return t('errorMessage.loginFail')
  // Reached by 'unknown' and by 'tooManyPasscodes'. A 403 with OTP_UNKNOWN_ERROR therefore leaves
  // this sentence at the password while the error screen opens.
  return 'Looks like something went wrong. Please try again.'
}

/** The newer sign-in screen. */
export const SignIn = () => {
  const errorMessage = useLoginError()
  // Runs for a parent whose activation is pending; an activated one is sent to identity
  // verification by the hook itself. A new function on each render does no harm, as the hook reads
  // it through an effect event.
  useSuccessfulSignInNavigation(() => navigate('CreateParentAccount'))

  return (
    <SafeAreaView style={{flex: 1, backgroundColor: 'white'}}>
      <SignInContainer>
        {({form, signIn, mainButton, isRemembered, toggleRemembered, isLoading, hasError}) => (
          <KeyboardAwareScroll contentContainerStyle={{padding: 20}}>
            <SignInHeaderLogo lockOffset={35} />
            <Text fontFamily="black" fontSize={24} accessibilityRole="header">
              LOGIN
            </Text>
            <ZuntoInput
              name={form.name('username')}
              label="Your Email"
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="username"
              inputMode="email"
              trimWhiteSpace
            />
            <ZuntoInput
              name={form.name('password')}
              label="Password"
              secureTextEntry
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="current-password"
              error={errorMessage || undefined}
              onSubmitEditing={signIn}
            />
            <Box my={10}>
              <Checkbox label="Remember me" isChecked={isRemembered} onChange={toggleRemembered} />
            </Box>
            <Button mt={20} isLoading={isLoading} isFailed={hasError} onPress={mainButton.onPress}>
              {mainButton.label}
            </Button>
            <TouchableBox
              alignSelf="center"
              p={15}
              accessibilityRole="link"
              accessibilityLabel="Tap to go to forgot password screen"
              onPress={() => navigate('ForgotPassword')}
            >
              <Text fontFamily="regular" fontSize={12} textDecoration="underline">
                Forgot Password
              </Text>
            </TouchableBox>
            <Button variant="secondary" onPress={() => navigate('SignUpAccountTypeSelection')}>
              Sign Up
            </Button>
          </KeyboardAwareScroll>
        )}
      </SignInContainer>
    </SafeAreaView>
  )
}
