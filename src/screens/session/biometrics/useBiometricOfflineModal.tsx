/*
 * Opens a modal saying that biometric sign-in can't be used at the moment, with a way to the
 * device's security settings. It only informs: neither button touches storage or keys, so the
 * caller has to see to the stored option itself.
 */
import {useDeviceData} from '@/core/device-data/useDeviceData'
import {useTranslation} from '@/core/hooks/useTranslation'
import {useModal} from '@/overlays/route-modal/useModal'
import {biometrics} from '@/platform/biometrics'
import {BiometricModal} from './BiometricModal'

interface OfflineModalProps {
  closeModal: () => void
}

const OfflineModal = ({closeModal}: OfflineModalProps) => {
  const {t} = useTranslation(['components', 'common'])
  const {sensorType, humanReadableSensorType} = useDeviceData().biometricSensor
  // Closes first, so the modal is no longer there when the user comes back from the settings.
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
export const useBiometricOfflineModal = () => {
  // The name is part of how this modal is opened and closed; both functions come from the same
  // call and belong together.
  const {openModal, closeModal} = useModal({name: 'BiometricOfflinModal'})
  return {
    openBiometricOfflineModal: () => openModal({component: <OfflineModal closeModal={closeModal} />}),
  }
}
