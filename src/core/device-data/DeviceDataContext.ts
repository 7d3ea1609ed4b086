/*
 * Describes what is known of the device, the application's state and its biometric sensor, and
 * holds the context that carries both. The initial values serve the hooks as first state and the
 * context as default.
 */
import {createContext} from 'react'
import type {AppStateStatus} from '@/platform/appState'
import type {SensorType} from '@/platform/biometrics'

export type BiometricSensor = {
  /** A check of the sensor has ended. */
  isReady: boolean
  /** The device's biometrics are no longer those of the enrolment. */
  hasChanged: boolean
  sensorType: SensorType
  isSensorAvailable: boolean
  humanReadableSensorType: 'Touch ID' | 'Face ID' | 'Biometric'
  error?: string
}

type DeviceData = {appStateStatus: AppStateStatus; biometricSensor: BiometricSensor}

export const appStateStatusInitialState: AppStateStatus = 'active'

/**
 * Not ready differs from unavailable: until a check has ended, isSensorAvailable says nothing
 * about the device.
 */
export const biometricSensorInitialState: BiometricSensor = {
  isReady: false,
  hasChanged: false,
  sensorType: 'Biometrics',
  isSensorAvailable: false,
  humanReadableSensorType: 'Biometric',
}

export const DeviceDataContext = createContext<DeviceData>({
  appStateStatus: appStateStatusInitialState,
  biometricSensor: biometricSensorInitialState,
})
