import {DateTimePickerAndroid} from '@react-native-community/datetimepicker'
import {useEffect, useEffectEvent} from 'react'
import {startOfDay} from './localDay'
import type {DatePickerProps} from './types'

/** Opened by hand: the package's own component opens its dialog anew whenever the screen redraws. */
export function AndroidDialog({date, minimumDate, maximumDate, onConfirm, onCancel}: DatePickerProps) {
  const finish = useEffectEvent((picked: Date | undefined) =>
    picked ? onConfirm(startOfDay(picked)) : onCancel(),
  )
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: date,
      minimumDate,
      maximumDate,
      onChange: ({type}, picked) => finish(type === 'set' ? picked : undefined),
    }),
  )

  useEffect(() => {
    open()
    return () => void DateTimePickerAndroid.dismiss('date')
  }, [])

  return null
}
