import type {PropsWithChildren} from 'react'
import {DeviceDataContext} from './DeviceDataContext'
import {useAppState} from './useAppState'
import {useBiometricSensorType} from './useBiometricSensorType'

/** What the device reports of itself, for the whole application. */
export const DeviceDataProvider = ({children}: PropsWithChildren) => {
  const appStateStatus = useAppState()
  const biometricSensor = useBiometricSensorType(appStateStatus)
  return <DeviceDataContext value={{appStateStatus, biometricSensor}}>{children}</DeviceDataContext>
}
