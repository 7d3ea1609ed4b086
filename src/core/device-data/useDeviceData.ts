/*
 * Gives the nearest provider's device data, or the context's initial values without one.
 */
import {useContext} from 'react'
import {DeviceDataContext} from './DeviceDataContext'

export const useDeviceData = () => useContext(DeviceDataContext)
