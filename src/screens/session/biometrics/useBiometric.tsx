/*
 * Decides whether a stored biometric option can be used to sign in, and carries the sign-in out.
 * In login mode an effect waits for the feature flag, the sensor and the option, then decide picks
 * one way: ask to enrol again, fall back to the password, hold the prompt back, or start it. In
 * session mode nothing starts until the caller uses handleBiometric. An attempt checks the keys,
 * has the device sign the member id and dispatches the signature. The two modals share the stored
 * option with the hook, and deleting it stops the prompting.
 */
import {useContext, useEffect, useEffectEvent, useState} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {areWordsTyped} from '@/core/form/Form'
import {useDeviceData} from '@/core/device-data/useDeviceData'
import {useTranslation} from '@/core/hooks/useTranslation'
import {captureException} from '@/core/tracking/breadcrumbs'
import {ZuntoDeepLinkEnum} from '@/routing/links/DeepLinkProvider'
import {useDeepLinks} from '@/routing/links/useDeepLinks'
import {useModal} from '@/overlays/route-modal/useModal'
import {biometrics, type Signature} from '@/platform/biometrics'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {selectIsSigningIn} from '@/store/members/requestSelectors'
import {hasCurrentUsersLoggedOut} from '@/store/members/selectors'
import {keepSessionLoginUserBiometric, loginUserBiometric, logoutUser} from '@/store/session/actions'
import {useStorage} from '@/store/storage/useStorage'
import {BiometricModal} from './BiometricModal'
import {reenrolBiometrics} from './registerBiometricKey'

/**
 * Answering yes changes nothing on the device yet: the new keys are made by a queued deep link
 * action. Until then the old option stays stored.
 */
const ReenrolPrompt = ({closeModal}: {closeModal: () => void}) => {
  const {t} = useTranslation(['components', 'common'])
  const dispatch = useAppDispatch()
  const {storage, deleteValue, StorageType} = useStorage()
  const {addDeepLink} = useDeepLinks()
  const {sensorType, humanReadableSensorType} = useDeviceData().biometricSensor
  const memberId = storage.userBiometricMemberId

  const accept = () => {
    closeModal()
    addDeepLink({
      id: 'ENROLL_BIOMETRIC',
      type: ZuntoDeepLinkEnum.ENROLL_BIOMETRIC,
      // The member id is the one stored when the prompt was answered. The action compares it with
      // whoever has signed in by the time it runs, and does nothing for another member.
      action: () => dispatch(reenrolBiometrics(memberId)),
    })
  }
  const refuse = () => {
    // Without this option isDecidable is false, so the sign-in screen no longer prompts by itself.
    deleteValue({key: StorageType.USER_BIOMETRIC_OPTION})
    closeModal()
  }

  return (
    <BiometricModal
      sensorType={sensorType}
      title={t('biometricExceptionModal.title', {sensorType: humanReadableSensorType})}
      body={t('biometricExceptionModal.body', {sensorType: humanReadableSensorType})}
      buttons={[
        {theme: 'primary', label: t('common:yes'), onPress: accept},
        {theme: 'secondary', label: t('common:no'), onPress: refuse},
      ]}
    />
  )
}

/** The phone's biometrics are no longer those that were enrolled. */
const useBiometricExceptionModal = () => {
  const {openModal, closeModal} = useModal({name: 'BiometricReenrollPrompt'})
  return {
    openBiometricExceptionModal: () => {
      // The sign-in screen and the end of a session may both find out.
      closeModal()
      // The prompt gets the closeModal of this hook, so its buttons close the very modal that was
      // opened here.
      openModal({component: <ReenrolPrompt closeModal={closeModal} />})
    },
  }
}

interface OfflineModalProps {
  closeModal: () => void
}

/**
 * Only informs: the option is deleted by fallBackToPassword, whichever button is pressed.
 */
const OfflineModal = ({closeModal}: OfflineModalProps) => {
  const {t} = useTranslation(['components', 'common'])
  const {sensorType, humanReadableSensorType} = useDeviceData().biometricSensor
  const goToSettings = () => {
    closeModal()
    void biometrics.openSecuritySettings()
  }
  return (
    <BiometricModal
      sensorType={sensorType}
      title={t('biometricOfflineModal.title', {sensorType: humanReadableSensorType})}
      body={t('biometricOfflineModal.body', {sensorType: humanReadableSensorType})}
      buttons={[
        {theme: 'primary', label: t('biometricOfflineModal.gotoSettings'), onPress: goToSettings},
        {theme: 'secondary', label: t('common:continue'), onPress: closeModal},
      ]}
    />
  )
}

/** The sensor has been switched off, or its keys are gone. */
const useBiometricOfflineModal = () => {
  const {openModal, closeModal} = useModal({name: 'BiometricOfflinModal'})
  return {
    openBiometricOfflineModal: () => openModal({component: <OfflineModal closeModal={closeModal} />}),
  }
}

/**
 * Goes by the text of the message, in lower case: "Key permanently invalidated" matches,
 * "Invalidated key" doesn't. A thrown value that is no Error never matches.
 */
const isKeyInvalidated = (failure: unknown) =>
  failure instanceof Error && failure.message.includes('invalidated')

/**
 * Signs in with the device's biometrics: on the sign-in screen ("login"), which also prompts by itself, or to
 * carry on after the session has expired ("session"), only when it is asked to.
 */
export const useBiometric = (mode: 'login' | 'session') => {
  const dispatch = useAppDispatch()
  const {t} = useTranslation('hooks')
  const {storage, deleteValue, StorageType} = useStorage()
  const {biometricSensor} = useDeviceData()
  const {isReady, isSensorAvailable, hasChanged, humanReadableSensorType} = biometricSensor
  const isFeatureOn = useFeatureFlag('BIOMETRIC_FEATURE')
  const hasLoggedOut = useAppSelector(hasCurrentUsersLoggedOut)
  const isSigningIn = useAppSelector(selectIsSigningIn)
  // Read from the context directly because useNavigation throws outside a navigator. There
  // navigation is undefined, and the test for focus in decide doesn't hold the prompt back.
  const navigation = useContext(NavigationContext)
  const {openBiometricOfflineModal} = useBiometricOfflineModal()
  const {openBiometricExceptionModal} = useBiometricExceptionModal()
  // Stays false until a decision or an attempt has found the biometrics usable, and goes back to
  // false when either modal opens.
  const [userCanUseBiometric, setUserCanUseBiometric] = useState(false)
  const {userBiometricOption, userBiometricMemberId = ''} = storage

  // Deleting the option is what makes this last: the effect below has nothing left to decide, even
  // after a restart of the screen.
  const fallBackToPassword = () => {
    setUserCanUseBiometric(false)
    openBiometricOfflineModal()
    deleteValue({key: StorageType.USER_BIOMETRIC_OPTION})
  }
  // Leaves the option stored, unlike fallBackToPassword, because the answer in the prompt settles
  // what becomes of it.
  const askToReenrol = () => {
    setUserCanUseBiometric(false)
    openBiometricExceptionModal()
  }

  // The steps go from keys to prompt to dispatch, and each can end the attempt. A rejected hasKeys
  // or dispatch leaves through the promise and is reported by handleBiometric.
  const attempt = async () => {
    if (!isFeatureOn) return
    if (!(await biometrics.hasKeys())) return fallBackToPassword()
    // Set before the prompt appears, so whoever cancels it can still start biometrics by hand.
    setUserCanUseBiometric(true)

    const prompt = t('useBiometric.promptMessage', {humanReadableSensorType})
    let signature: Signature
    try {
      signature = await biometrics.sign(userBiometricMemberId, prompt, 'Cancel')
    } catch (failure) {
      // Only an invalidated key leads to the question about enrolling again. Other failures of
      // sign end the attempt quietly and aren't reported.
      if (isKeyInvalidated(failure)) askToReenrol()
      return
    }

    // An unsuccessful signature leaves the login screen as it is, but ends an expired session by
    // signing the user out.
    if (signature.success)
      await dispatch(
        mode === 'login' ? loginUserBiometric(signature) : keepSessionLoginUserBiometric(signature),
      )
    else if (mode === 'session') await dispatch(logoutUser())
  }

  /** Where the key store itself fails, the password is left. */
  const handleBiometric = () => attempt().catch(captureException)

  // An effect event sees the latest values when the timer fires, without making them dependencies.
  // So a change of isSigningIn or of focus is respected but never starts a new decision. The order
  // matters: changed biometrics are asked about first, a missing sensor comes next, and only then
  // is it weighed whether to prompt.
  const decide = useEffectEvent(async () => {
    // Asked again: a new pair of keys may have been made since the sensor was looked at.
    if (hasChanged && isSensorAvailable && (await biometrics.hasEnrolmentChanged())) askToReenrol()
    else if (!isSensorAvailable) fallBackToPassword()
    // Whoever has begun to sign in with a password needs no prompt, nor does whoever follows a link to another screen.
    else if (hasLoggedOut || isSigningIn || areWordsTyped() || navigation?.isFocused() === false)
      setUserCanUseBiometric(true)
    else await handleBiometric()
  })

  // Every part must hold: before isReady the sensor's values would be judged too early, and
  // without a stored option there is nothing to sign in with.
  const isDecidable = mode === 'login' && isFeatureOn && isReady && !!userBiometricOption
  useEffect(() => {
    if (!isDecidable) return
    // Changes that arrive together are judged together.
    const timer = setTimeout(() => decide().catch(captureException))
    // Stops a decision that hasn't begun when a dependency changes or the screen goes. If
    // isSensorAvailable and then hasChanged arrive before the timer fires, decide runs once with
    // both.
    return () => clearTimeout(timer)
  }, [isDecidable, userBiometricOption, isSensorAvailable, hasChanged, hasLoggedOut])

  // The caller gets handleBiometric for its own button; it never rejects because of a failed
  // attempt, since failures are captured.
  return {handleBiometric, userBiometricOption, userCanUseBiometric, humanReadableSensorType}
}
