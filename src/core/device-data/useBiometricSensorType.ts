/*
 * Keeps a description of the biometric sensor in state and renews it when the application becomes
 * active. Each look asks the platform, waits for the stored data, then merges both into one
 * record.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {biometricSensorInitialState, type BiometricSensor} from './DeviceDataContext'
import {captureException} from '@/core/tracking/breadcrumbs'
import type {AppStateStatus} from '@/platform/appState'
import {biometrics, type Sensor, type SensorType} from '@/platform/biometrics'
import {hasReadStorage} from '@/store/store'
import {useStorage} from '@/store/storage/useStorage'

const NAMES = {TouchID: 'Touch ID', FaceID: 'Face ID', Biometrics: 'Biometric'} as const

/**
 * Compares the keys of both, so an error that only one side has counts as a difference, while an
 * undefined one equals a missing one.
 */
const isSame = (one: BiometricSensor, other: BiometricSensor) =>
  (Object.keys({...one, ...other}) as (keyof BiometricSensor)[]).every((key) => one[key] === other[key])

/** Looks at the sensor again whenever the application comes to the front: the settings may have changed. */
export const useBiometricSensorType = (appStateStatus: AppStateStatus) => {
  const [sensor, setSensor] = useState(biometricSensorInitialState)
  const {storage} = useStorage()

  // As an effect event it sees the storage of the latest drawing, without storage having to be a
  // dependency that starts another look.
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
    // Keeping the held object when nothing differs spares the context's consumers a new drawing.
    setSensor((held) => (isSame(held, found) ? held : found))
  })

  useEffect(() => {
    if (appStateStatus !== 'active') return
    const look = async () => {
      const hasChanged = await biometrics.hasEnrolmentChanged()
      const found = await biometrics.getSensor()
      // The enrolled option comes from storage; described earlier, the sensor could go by the
      // device's type instead.
      await hasReadStorage
      describe(found, hasChanged)
    }
    look().catch(captureException)
  }, [appStateStatus])

  return sensor
}
