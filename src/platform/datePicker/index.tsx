import DateTimePicker from '@react-native-community/datetimepicker'
import {Platform} from 'react-native'
import {DatePickerSheet} from './DatePickerSheet'
import {startOfDay} from './localDay'
import type {DatePickerProps} from './types'

export type {DatePickerProps} from './types'

export function DatePicker(props: DatePickerProps) {
  const {isVisible, date, minimumDate, maximumDate, onConfirm, onCancel} = props
  if (!isVisible) return null
  if (Platform.OS === 'ios') return <DatePickerSheet {...props} />
  return (
    <DateTimePicker
      mode="date"
      value={date}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      onChange={(event, picked) =>
        event.type === 'set' && picked ? onConfirm(startOfDay(picked)) : onCancel()
      }
    />
  )
}
