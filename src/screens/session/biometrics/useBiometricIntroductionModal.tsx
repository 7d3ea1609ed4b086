/*
 * Offers biometric sign-in in a modal above Home and passes the answer on to the enrolment hook.
 * Two conditions steer it: isDue says whether the offer makes sense at all, isInFront whether this
 * is the moment. One effect opens the modal when both hold, and another takes it back when isDue
 * ends. Either answer is stored, which itself ends isDue.
 */
import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef} from 'react'
import {useDeviceData} from '@/core/device-data/useDeviceData'
import {useTranslation} from '@/core/hooks/useTranslation'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useModal} from '@/overlays/route-modal/useModal'
import {runAfterInteractions} from '@/platform/interactions'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserParent} from '@/store/members/selectors'
import {useStorage} from '@/store/storage/useStorage'
import {BiometricModal} from './BiometricModal'
import {useBiometricRegister} from './useBiometricRegister'

interface IntroductionProps {
  onEnable: () => void
  onLater: () => void
}

const Introduction = ({onEnable, onLater}: IntroductionProps) => {
  const {t} = useTranslation(['components', 'common'])
  const {sensorType, humanReadableSensorType} = useDeviceData().biometricSensor
  return (
    <BiometricModal
      sensorType={sensorType}
      title={t('biometricModal.title', {sensorType: humanReadableSensorType})}
      body={t('biometricModal.body', {sensorType: humanReadableSensorType})}
      buttons={[
        {theme: 'primary', label: t('common:enable'), onPress: onEnable},
        {theme: 'secondary', label: t('common:later'), onPress: onLater},
      ]}
    />
  )
}

/** Home offers biometric sign-in, once each time it opens; a parent first sees the introduction of Home. */
export const useBiometricIntroductionModal = () => {
  const {openModal, closeModal} = useModal({name: 'BiometricsIntroductionModal'})
  const {handleBiometricEnroll, handleBiometricDisenroll} = useBiometricRegister()
  const {storage, setValue, StorageType} = useStorage()
  const {isSensorAvailable} = useDeviceData().biometricSensor
  const isFeatureOn = useFeatureFlag('BIOMETRIC_FEATURE')
  const isParent = useAppSelector(isCurrentUserParent)
  const {isModalOpen} = useModalSlot()
  // A member who isn't a parent passes at once; a parent passes only after
  // shownParentHomeOnboardingInterstitial has been stored.
  const isHomeKnown = !isParent || !!storage.shownParentHomeOnboardingInterstitial
  const isAnswered = !!storage.shownBiometricFeatureIntroduction
  const isDue = isFeatureOn && isSensorAvailable && isHomeKnown && !isAnswered
  // Needs both: Home can have the focus while a modal of the slot lies over it.
  const isInFront = useIsFocused() && !isModalOpen
  // A ref, because it must outlast renders without causing one. It covers the time in which the
  // offer was closed but not answered.
  const wasOffered = useRef(false)

  // Stored for both answers, so the offer doesn't come back for whoever said later.
  const remember = () => setValue({key: StorageType.SHOWN_BIOMETRIC_FEATURE_INTRODUCTION, value: true})
  // The modal is closed before enrolment starts, since that brings up the system's own biometric
  // prompt.
  const enable = () => {
    closeModal()
    remember()
    void handleBiometricEnroll()
  }
  const postpone = () => {
    remember()
    handleBiometricDisenroll()
    closeModal()
  }
  // The mark is set when the modal opens, not when it is scheduled, so an offer cancelled in
  // between can still be made later.
  const offer = useEffectEvent(() => {
    wasOffered.current = true
    openModal({component: <Introduction onEnable={enable} onLater={postpone} />})
  })
  // The returned cancel runs when Home is left or covered before interactions have ended, and the
  // offer then waits for the next time Home is in front.
  useEffect(() => {
    // Whoever has put it aside isn't asked again by whatever closes above Home.
    if (!isDue || !isInFront || wasOffered.current) return
    // The introduction of Home counts as seen a moment before it covers the screen.
    return runAfterInteractions(() => offer()).cancel
  }, [isDue, isInFront])

  const withdraw = useEffectEvent(closeModal)
  useEffect(() => {
    if (!isDue) return
    // Runs when isDue turns false or Home unmounts. If the sensor becomes unavailable while the
    // offer is open, the modal closes, and the cleared mark allows a new offer once it is due
    // again.
    return () => {
      wasOffered.current = false
      withdraw()
    }
  }, [isDue])
}
