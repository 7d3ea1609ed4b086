/*
 * Draws the older sign-in screen on the same `SignInContainer` as the newer one, so sending,
 * remembering and the choice between password and biometrics work alike in both. What differs is
 * the handling of errors: here the message and the error style give way as soon as a field is
 * touched after a failed attempt, and come back with the next failure. `Password` keeps the field
 * and its message together, and the screen passes it the text only when there is a failure. On
 * mount the screen may also bring up the explanation of tracking.
 */
import {View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Card} from '@/design-system/components/Card'
import {useAttModal} from '../tracking-consent/useAttModal'
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoLink} from '@/components/cards/ZuntoLink'
import {ZuntoInputErrorLabel} from '@/components/fields/FieldError'
import {ZuntoCheckbox} from '@/components/fields/ZuntoCheckbox'
import {ZuntoInput, type ZuntoInputProps} from '@/components/fields/ZuntoInput'
import {Config} from '@/core/config/Config'
import {useSpokenError} from '@/design-system/components/LiveRegion'
import {PaddingView} from '@/design-system/components/PaddingView'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useAppSelector} from '@/store/hooks'
import {selectLoginErrorAction} from '@/store/members/requestSelectors'
import {describeLoginError} from './describeLoginError'
import {SignInContainer} from './SignInContainer'
import {SignInHeaderLogo} from './SignInHeaderLogo'
import {useSuccessfulSignInNavigation} from './useSuccessfulSignInNavigation'

/**
 * Gives a text in every case: without a failure `error` is undefined and the last sentence comes
 * out. The caller must therefore check `hasError` before it shows the result.
 */
const useLoginError = () => {
  const {t} = useTranslation('signIn')
  const error = describeLoginError(useAppSelector(selectLoginErrorAction))
  if (error === 'locked') return t('errorMessage.blacklisted')
  // Too many passcodes read like any other refusal here, and no separate screen opens for them.
  if (error === 'refused' || error === 'tooManyPasscodes') return t('errorMessage.loginFail')
  return 'Looks like something went wrong. Please try again.'
}

/**
 * What the password field needs besides the usual input props, which are handed through to the
 * input.
 */
interface PasswordProps extends ZuntoInputProps {
  /**
   * Stays set for as long as the failure stands, even after typing; `isTouched` is what hides it.
   */
  error?: string
  /** Something has been typed since: the error counts no more. */
  isTouched: boolean
}

/**
 * The label gets `error` even while it is hidden, because its text is what takes up the height.
 * The caller's props are spread last, so they win over the defaults and over what `useSpokenError`
 * gives the field.
 */
const Password = ({error, isTouched, ...input}: PasswordProps) => {
  // The spoken error is withdrawn on the first touch, although the label still holds the text.
  // After a refusal it is the message, and once a field has been touched it is undefined.
  const spoken = useSpokenError(isTouched ? undefined : error)
  return (
    <>
      <ZuntoInput
        label="Password"
        placeholder="Enter your password here"
        secureTextEntry
        autoCapitalize="none"
        autoComplete="current-password"
        {...spoken.field}
        {...input}
      />
      {/* Keeps its place when hidden: leaving a field by pressing a button must not move that button. */}
      <View aria-hidden={isTouched} style={{opacity: isTouched ? 0 : 1}}>
        <ZuntoInputErrorLabel {...spoken.region} errorMessage={error} />
      </View>
    </>
  )
}

/** The older sign-in screen, shown until the server says that the newer one is on. */
export const SignInScreen = () => {
  const {t} = useTranslation('common')
  const errorMessage = useLoginError()
  // On iOS this may open a modal over the screen; elsewhere it does nothing.
  useAttModal()
  // For a parent whose activation is pending. The address comes from the signed-in member and not
  // from the form, where it could have been changed or reset.
  useSuccessfulSignInNavigation(({email}) => navigate('ConfirmParentActivation', {email}))

  return (
    <SafeAreaView style={{flex: 1}}>
      <SignInContainer>
        {({form, signIn, mainButton, isRemembered, toggleRemembered, isLoading, hasError, isTouched}) => {
          // The container resets the form after each password attempt, which clears `isTouched`.
          // So a refusal marks the fields, touching one of them clears the marks, and a second
          // refusal marks them again. Both fields share the value, since the failure does not tell
          // which of them was wrong.
          const showErrorStyle = hasError && !isTouched
          return (
            <KeyboardAwareScroll contentContainerStyle={{padding: 20}}>
              <SignInHeaderLogo lockOffset={-10} />
              <Card>
                <ZuntoInput
                  name={form.name('username')}
                  label={t('email')}
                  placeholder={Config.SAMPLE_EMAIL}
                  autoCapitalize="none"
                  autoCorrect={false}
                  autoComplete="username"
                  inputMode="email"
                  trimWhiteSpace
                  showErrorStyle={showErrorStyle}
                />
                <PaddingView factor={3} />
                <Password
                  name={form.name('password')}
                  error={hasError ? errorMessage : undefined}
                  isTouched={isTouched}
                  showErrorStyle={showErrorStyle}
                  onSubmitEditing={signIn}
                />
                <PaddingView factor={1} />
                <ZuntoCheckbox
                  label="Remember me"
                  isChecked={isRemembered}
                  onChangeCheck={toggleRemembered}
                  style={{marginLeft: -15}}
                />
                <PaddingView factor={3} />
                <ZuntoButton {...mainButton} isLoading={isLoading} isFailed={hasError} />
                <PaddingView factor={3} />
                <ZuntoLink label="Forgot Password?" onPress={() => navigate('ForgotPassword')} />
              </Card>
              <PaddingView factor={2} />
              <ZuntoButton
                theme="secondary"
                label="Parent Sign Up"
                onPress={() => navigate('CreateParentAccount')}
              />
              <PaddingView factor={1} />
              <ZuntoButton
                theme="secondary"
                label="Child Sign Up"
                onPress={() => navigate('ChildSignUpStackNavigator', {screen: 'ChildSignUp'})}
              />
            </KeyboardAwareScroll>
          )
        }}
      </SignInContainer>
    </SafeAreaView>
  )
}
