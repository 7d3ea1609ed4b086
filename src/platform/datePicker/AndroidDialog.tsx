/*
 * Draws nothing itself: mounting opens the system's dialog, unmounting closes it, and the answer
 * comes back through the callbacks.
 */
import {DateTimePickerAndroid} from '@react-native-community/datetimepicker'
import moment from 'moment'
import {useEffect, useEffectEvent} from 'react'
import type {DatePickerProps} from './types'

/** Opened by hand: the package's own component opens its dialog anew whenever the screen redraws. */
export function AndroidDialog({date, minimumDate, maximumDate, onConfirm, onCancel}: DatePickerProps) {
  const confirm = useEffectEvent((picked: Date) => onConfirm(moment(picked).startOf('day').toDate()))
  const cancel = useEffectEvent(() => onCancel())
  // As effect events these read the latest props without being dependencies, so a redraw neither
  // reopens the dialog nor leaves it with old callbacks.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: date,
      minimumDate,
      maximumDate,
      onValueChange: (_event, picked) => confirm(picked),
      onDismiss: cancel,
      onError: cancel,
    }),
  )

  useEffect(() => {
    open()
    return () => void DateTimePickerAndroid.dismiss('date')
  }, [])

  return null
}
