/*
 * Connects a date in a form to the platform's date picker. A press on the row records the day to
 * begin with, and having such a day is what makes the picker visible. Confirming clears it and
 * writes the date to the form; cancelling only clears it. The form's error shows under the row
 * once the field has been touched.
 */
import {useState} from 'react'
import {useColorScheme, View, type StyleProp, type ViewStyle} from 'react-native'
import {dateFormats, formatDate} from '@/core/format/dates'
import type {FieldName} from '@/core/form/createFormStore'
import {useFormField, useValidityReport} from '@/core/form/Form'
import {useSpokenError} from '@/design-system/components/LiveRegion'
import {colors} from '@/design-system/theme/colors'
import {DatePicker, type DatePickerProps} from '@/platform/datePicker'
import {ZuntoInputErrorLabel} from './FieldError'
import {FieldButton} from './FieldButton'

interface ZuntoDatePickerProps {
  name: FieldName<Date>
  label?: string
  placeholder?: string
  /** For a field without a label. */
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  onValidation?: (isValid: boolean) => void
  onBlur?: () => void
  /**
   * Spread after the limit that isPast sets, so a maximumDate given here wins.
   */
  datePickerOptions?: Pick<DatePickerProps, 'minimumDate' | 'maximumDate'>
  /** Ends with the day on which it is opened. */
  isPast?: boolean
}

/** Stands for no date while the picker is closed. */
const EPOCH = new Date(0)

/** A form's date, written out in words; a press opens the platform's date picker. */
export const ZuntoDatePicker = ({
  name,
  label,
  placeholder,
  accessibilityLabel,
  style,
  onValidation,
  onBlur,
  datePickerOptions,
  isPast = false,
}: ZuntoDatePickerProps) => {
  const {value, error, isInvalid, isTouched, setValue, touch} = useFormField(name)
  /** The day that the open picker begins with. */
  const [pickingFrom, setPickingFrom] = useState<Date>()
  // Taken anew at each opening, so a page left open past midnight doesn't keep yesterday as its
  // last day.
  const [today, setToday] = useState<Date>()
  const isDark = useColorScheme() === 'dark'
  // Validity is reported from the form's state whether or not the field was touched; only the
  // message below waits for that.
  useValidityReport(!isInvalid, onValidation)
  const message = isTouched ? error : undefined
  const spoken = useSpokenError(message)

  // An empty field begins with today, but today isn't stored unless it is confirmed.
  const open = () => {
    const now = new Date()
    setToday(now)
    setPickingFrom(value ?? now)
  }

  // Clearing the start day closes the picker. There is no real blur here, so confirming counts as
  // leaving the field: it is touched and onBlur runs, before the new date is stored. After a
  // cancel neither happens, and an untouched field shows no error.
  const confirm = (date: Date) => {
    setPickingFrom(undefined)
    touch()
    onBlur?.()
    setValue(date)
  }

  return (
    <View style={style}>
      <FieldButton
        label={label}
        accessibilityLabel={accessibilityLabel}
        text={value ? formatDate(value, dateFormats.LONG_MONTH_DAY_YEAR) : undefined}
        placeholder={placeholder}
        placeholderColor={colors.black60}
        hasError={!!message}
        spokenError={spoken.field}
        onPress={open}
      />
      <ZuntoInputErrorLabel {...spoken.region} errorMessage={message} />
      <DatePicker
        {...(isPast && {maximumDate: today})}
        {...datePickerOptions}
        isVisible={pickingFrom !== undefined}
        date={pickingFrom ?? value ?? EPOCH}
        isDark={isDark}
        title={label ?? placeholder ?? ''}
        onConfirm={confirm}
        onCancel={() => setPickingFrom(undefined)}
      />
    </View>
  )
}
