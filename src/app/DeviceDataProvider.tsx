import {useEffect, useState, useEffectEvent, type PropsWithChildren} from 'react'
import {appState, type AppStateStatus} from '@/platform/appState'
import {biometrics, type Sensor, type SensorType} from '@/platform/biometrics'
import {useStorage} from '@/store/storage/useStorage'
import {hasReadStorage} from '@/store/store'
import {captureException} from '@/core/tracking/breadcrumbs'
import {
  appStateStatusInitialState,
  biometricSensorInitialState,
  type BiometricSensor,
  DeviceDataContext,
} from '@/core/device-data/DeviceDataContext'

/** "active" until the platform reports a change, whatever its state at the start. */
const useAppState = () => {
  const [status, setStatus] = useState(appStateStatusInitialState)
  useEffect(() => appState.subscribe(setStatus), [])
  return status
}

const NAMES = {TouchID: 'Touch ID', FaceID: 'Face ID', Biometrics: 'Biometric'} as const

const isSame = (one: BiometricSensor, other: BiometricSensor) =>
  (Object.keys({...one, ...other}) as (keyof BiometricSensor)[]).every((key) => one[key] === other[key])

/** Looks at the sensor again whenever the application comes to the front: the settings may have changed. */
const useBiometricSensorType = (appStateStatus: AppStateStatus) => {
  const [sensor, setSensor] = useState(biometricSensorInitialState)
  const {storage} = useStorage()

  const describe = useEffectEvent(({available, type, error}: Sensor, hasChanged: boolean) => {
    // Whoever enrolled with a face reads "Face ID" even while the sensor can't be used.
    const sensorType = (storage.userBiometricOption as SensorType | undefined) || type || 'Biometrics'
    const found: BiometricSensor = {
      isReady: true,
      hasChanged,
      sensorType,
      isSensorAvailable: available,
      humanReadableSensorType: NAMES[sensorType] ?? 'Biometric',
      error,
    }
    setSensor((held) => (isSame(held, found) ? held : found))
  })

  useEffect(() => {
    if (appStateStatus !== 'active') return
    const look = async () => {
      const hasChanged = await biometrics.hasEnrolmentChanged()
      const found = await biometrics.getSensor()
      await hasReadStorage
      describe(found, hasChanged)
    }
    look().catch(captureException)
  }, [appStateStatus])

  return sensor
}

/** What the device reports of itself, for the whole application. */
export const DeviceDataProvider = ({children}: PropsWithChildren) => {
  const appStateStatus = useAppState()
  const biometricSensor = useBiometricSensorType(appStateStatus)
  return <DeviceDataContext value={{appStateStatus, biometricSensor}}>{children}</DeviceDataContext>
}
