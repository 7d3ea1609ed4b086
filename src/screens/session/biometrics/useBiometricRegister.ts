/*
 * Enrolment makes a key pair, has the user prove themselves with one signature, stores the option
 * and then registers the public key. Disenrolment removes the option and the keys. The returned
 * state tells a screen whether enrolment is running or has failed.
 */
import {useState} from 'react'
import {useDeviceData} from '@/core/device-data/useDeviceData'
import {useTranslation} from '@/core/hooks/useTranslation'
import {biometrics} from '@/platform/biometrics'
import {useAppDispatch} from '@/store/hooks'
import {watchSignOut} from '@/store/http/tokens'
import {useStorage} from '@/store/storage/useStorage'
import {createBiometricKeys, registerBiometricKey} from './registerBiometricKey'

/** Turns biometric sign-in on and off on this device. */
export const useBiometricRegister = () => {
  const dispatch = useAppDispatch()
  const {t} = useTranslation('hooks')
  const {storage, setValue, deleteValue, StorageType} = useStorage()
  const {sensorType, humanReadableSensorType} = useDeviceData().biometricSensor
  const [state, setState] = useState({isLoading: false, hasError: false})

  const enrol = async () => {
    // Taken before the first await and checked after the last one, to cover a sign-out during the
    // prompt. If the check throws, no option is stored and no key is registered.
    const checkSession = watchSignOut()
    const publicKey = await createBiometricKeys()
    const prompt = t('useBiometric.promptMessage', {humanReadableSensorType})
    const {success} = await biometrics.sign(storage.userBiometricMemberId ?? '', prompt, 'Cancel')
    // A cancelled prompt ends here as an error for the screen, before anything is stored or sent.
    if (!success) return false
    checkSession()
    setValue({key: StorageType.USER_BIOMETRIC_OPTION, value: sensorType})
    // Not awaited: enrolment counts as done before the back end answers. Should it refuse the key,
    // registerBiometricKey deletes the option stored just above.
    void dispatch(registerBiometricKey(publicKey))
    return true
  }

  const handleBiometricEnroll = async () => {
    setState({isLoading: true, hasError: false})
    // A rejection and an unsuccessful signature both end as hasError, so callers needn't catch
    // anything.
    const isEnrolled = await enrol().catch(() => false)
    setState({isLoading: false, hasError: !isEnrolled})
  }

  const handleBiometricDisenroll = () => {
    deleteValue({key: StorageType.USER_BIOMETRIC_OPTION})
    // Failing to delete the keys is tolerated, because the option is already gone and sign-in
    // doesn't prompt without it.
    void biometrics.deleteKeys().catch(() => undefined)
  }

  return {handleBiometricEnroll, handleBiometricDisenroll, ...state}
}
