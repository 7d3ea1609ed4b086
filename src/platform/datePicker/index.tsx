/*
 * Mounts a picker only while it is visible, so each opening starts afresh from the given date.
 */
import {Platform} from 'react-native'
import {AndroidDialog} from './AndroidDialog'
import {IosSheet} from './IosSheet'
import type {DatePickerProps} from './types'

export type {DatePickerProps} from './types'

export function DatePicker(props: DatePickerProps) {
  if (!props.isVisible) return null
  return Platform.OS === 'ios' ? <IosSheet {...props} /> : <AndroidDialog {...props} />
}
