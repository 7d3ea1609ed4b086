/*
 * Turns biometric sign-in on and off. The position comes from the stored option and not from local
 * state, so the switch follows what enrolling and disenrolling leave in storage. Its busy and
 * failed looks combine the hook's own state with that of the key request in the store.
 */
import {useDeviceData} from '@/core/device-data/useDeviceData'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Switch} from '@/design-system/components/Switch'
import {useModal} from '@/overlays/route-modal/useModal'
import {useAppSelector} from '@/store/hooks'
import {
  selectCreateBiometricKeyHasErrors,
  selectCreateBiometricKeyIsLoading,
} from '@/store/members/requestSelectors'
import {useStorage} from '@/store/storage/useStorage'
import {useBiometricRegister} from '../biometrics/useBiometricRegister'
import {BioAuthDisabledModal} from './BioAuthDisabledModal'

/** The switch of biometric sign-in, ready to be placed. */
export const BioAuthSwitch = () => {
  const {t} = useTranslation('settings')
  const {isSensorAvailable} = useDeviceData().biometricSensor
  const {storage} = useStorage()
  const {handleBiometricEnroll, handleBiometricDisenroll, isLoading, hasError} = useBiometricRegister()
  // The key request is tracked in the store, apart from the hook's `isLoading`; the switch is busy
  // while either of them is.
  const isRegistering = useAppSelector(selectCreateBiometricKeyIsLoading)
  const isRefused = useAppSelector(selectCreateBiometricKeyHasErrors)
  const {openModal, closeModal} = useModal({name: 'BioAuthDisabledModal'})

  // `isOn` is treated as the state being left: true disenrols, false enrols.
  const change = (isOn: boolean) => {
    // The sensor comes first: without one, either direction only opens the explanation and the
    // stored option stays as it is.
    if (!isSensorAvailable) openModal({component: <BioAuthDisabledModal closeModal={closeModal} />})
    else if (isOn) handleBiometricDisenroll()
    else void handleBiometricEnroll()
  }

  return (
    <Switch
      accessibilityLabel={t('security.bioAuth')}
      value={!!storage.userBiometricOption}
      isLoading={isLoading || isRegistering}
      isFailed={hasError || isRefused}
      onValueChange={change}
    />
  )
}
