/*
 * Opens the question whether to enrol again after the device's biometrics have changed, and
 * carries out the answer. A yes queues a deep link whose action makes and registers new keys
 * later, for the stored member only. A no deletes the stored biometric option. The hook hands out
 * one function, and the prompt it opens closes itself before or after acting.
 */
import {useDeviceData} from '@/core/device-data/useDeviceData'
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoDeepLinkEnum} from '@/navigation/links/DeepLinkProvider'
import {useDeepLinks} from '@/navigation/links/useDeepLinks'
import {useModal} from '@/overlays/route-modal/useModal'
import {useAppDispatch} from '@/store/hooks'
import {useStorage} from '@/store/storage/useStorage'
import {BiometricModal} from './BiometricModal'
import {reenrolBiometrics} from './registerBiometricKey'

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
      // Runs long after the prompt has closed, so it holds on to the member id from the time of
      // the answer. If someone else has signed in by then, reenrolBiometrics returns without
      // making keys.
      action: () => dispatch(reenrolBiometrics(memberId)),
    })
  }
  const refuse = () => {
    // The deleted option is what records the refusal; no keys are removed here.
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
export const useBiometricExceptionModal = () => {
  const {openModal, closeModal} = useModal({name: 'BiometricReenrollPrompt'})
  return {
    openBiometricExceptionModal: () => {
      // The sign-in screen and the end of a session may both find out.
      closeModal()
      // A fresh element for each opening, with the closeModal that belongs to the same modal name.
      openModal({component: <ReenrolPrompt closeModal={closeModal} />})
    },
  }
}
