/*
 * Hands a component the device data of the nearest provider above it, and redraws it when that
 * value changes.
 */
import {useContext} from 'react'
import {DeviceDataContext} from '@/core/device-data/DeviceDataContext'

export const useDeviceData = () => useContext(DeviceDataContext)
