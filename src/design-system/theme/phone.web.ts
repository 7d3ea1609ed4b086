import {Dimensions, Platform} from 'react-native'
import type {Metrics} from 'react-native-safe-area-context'
import {Config} from '@/core/config/Config'

interface ShownPhone {
  os: 'android' | 'ios'
  /** How high its clock and its bottom bar are. */
  top: number
  bottom: number
}

/** A browser draws for itself, unless the build names a phone: then it shows what people see on that one. */
const readPhone = (): {os: typeof Platform.OS; room: Metrics | null} => {
  if (!Config.PHONE) return {os: Platform.OS, room: null}
  const {os, top, bottom}: ShownPhone = JSON.parse(Config.PHONE)
  const {width, height} = Dimensions.get('window')
  return {os, room: {frame: {x: 0, y: 0, width, height}, insets: {top, right: 0, bottom, left: 0}}}
}

export const phone = readPhone()
