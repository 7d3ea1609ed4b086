import {useEffect, useRef, useState, type ReactNode} from 'react'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useCoveredPage} from '@/components/useCoveredPage'
import {useScreenParams} from '@/routing/screen'
import {selectIsCreateCardLoading} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {statusOf} from '@/store/http/RequestFailure'
import {countSignOuts} from '@/store/http/tokens'
import {selectCurrentUserIsLoading, selectLoginErrorAction} from '@/store/members/requestSelectors'
import {useServerAction} from '@/store/requests/useServerAction'
import {loginUser} from '@/store/session/actions'
import {useStorage} from '@/store/storage/useStorage'
import {useBiometric} from '../biometrics/useBiometric'

interface Credentials {
  username: string
  password: string
}

const useSignIn = () => {
  const {username: given = ''} = useScreenParams('SignIn')
  const {storage, setValue, StorageType} = useStorage()
  const [isRemembered, setRemembered] = useState(!!storage.username)
  const form = useForm<Credentials>({initialValues: {username: storage.username || given, password: ''}})
  const lastGiven = useRef(given)
  const biometric = useBiometric('login')
  const {run} = useServerAction(loginUser)
  const isLoading = useAppSelector(selectCurrentUserIsLoading)
  const hasError = useAppSelector((state) => selectLoginErrorAction(state) !== undefined)
  const hasPassword = useFormState(form, ({values}) => values.password !== '')
  /** Since the last attempt, which is what its error belongs to. */
  const isTouched = useFormState(form, ({touched}) => Object.values(touched).some(Boolean))
  // A card is made at the first sign-in; nothing may be pressed meanwhile.
  useCoveredPage({isLoading: useAppSelector(selectIsCreateCardLoading)})

  // What is typed now is neither sent nor kept.
  useEffect(() => (isLoading ? form.hold() : undefined), [isLoading, form])

  useEffect(() => {
    if (given === lastGiven.current) return
    lastGiven.current = given
    form.reset({username: given, password: ''})
  }, [given, form])

  const remember = (isWanted: boolean) =>
    setValue({key: StorageType.USERNAME, value: isWanted ? form.getState().values.username : ''})
  const toggleRemembered = () => {
    setRemembered(!isRemembered)
    if (isLoading) remember(!isRemembered)
  }

  const signIn = async () => {
    remember(isRemembered)
    const signOutsBefore = countSignOuts()
    const outcome = await run(form.getState().values)
    // Refused ones may try again with what they typed.
    const isOver = outcome.ok || (!statusOf(outcome.failure) && countSignOuts() !== signOutsBefore)
    const {values} = form.getState()
    // This screen stays beneath a sign-up that goes on, and after a sign-in that was too long away. Nobody who comes
    // back to it may find the password.
    // The keyboard's submit key leaves the field after this began, which must not hide why it failed.
    form.reset(isOver ? {...values, password: ''} : values)
  }

  const {userBiometricOption, userCanUseBiometric, humanReadableSensorType, handleBiometric} = biometric
  const isBiometric = !!userBiometricOption && userCanUseBiometric && !hasPassword
  const mainButton = {
    label: isBiometric ? `Log in using ${humanReadableSensorType}` : 'Log In',
    onPress: isBiometric ? () => void handleBiometric() : () => void signIn(),
  }

  return {
    form,
    signIn: () => void signIn(),
    mainButton,
    isRemembered,
    toggleRemembered,
    isLoading,
    hasError,
    isTouched,
  }
}

type SignInState = ReturnType<typeof useSignIn>

/** What both generations of the sign-in screen do; each draws it in its own way. */
export const SignInContainer = ({children}: {children: (state: SignInState) => ReactNode}) => {
  const state = useSignIn()
  return <Form form={state.form}>{children(state)}</Form>
}
