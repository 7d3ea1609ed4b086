/*
 * Offers a date field and a calendar that edit the same text. Either of them sets it, and the
 * picked day, the bounds check and the state of Confirm are worked out from it on every draw. The
 * text may be empty or out of bounds for a while; only an allowed day reaches `onConfirm`.
 */
import moment from 'moment'
import {useState} from 'react'
import {Dialog} from '../browser/Dialog'
import {DialogButton} from '../browser/DialogButton'
import {Calendar, toDayText} from './Calendar'
import type {DatePickerProps} from './types'

export type {DatePickerProps} from './types'

/**
 * The state lives in the inner component, so closing the picker throws away an unconfirmed choice.
 */
export function DatePicker({isVisible, ...others}: DatePickerProps) {
  return isVisible ? <DatePickerDialog {...others} /> : null
}

function DatePickerDialog({
  date,
  minimumDate,
  maximumDate,
  isDark = false,
  title = 'Choose a date',
  onConfirm,
  onCancel,
}: Omit<DatePickerProps, 'isVisible'>) {
  const [text, setText] = useState(() => toDayText(date))
  const min = minimumDate && toDayText(minimumDate)
  const max = maximumDate && toDayText(maximumDate)
  // Strict parsing refuses an empty or partial text. The format has no time, so a valid day is
  // midnight on this device. While the text is invalid, the calendar shows the given date instead.
  const picked = moment(text, moment.HTML5_FMT.DATE, true)
  const isAllowed = picked.isValid() && !(min && text < min) && !(max && text > max)
  // Checks again because Enter in the field comes here without passing the disabled button.
  const confirm = () => {
    if (isAllowed) onConfirm(picked.toDate())
  }

  return (
    <Dialog title={title} isDark={isDark} onCancel={onCancel}>
      <input
        type="date"
        aria-label={title}
        value={text}
        min={min}
        max={max}
        onChange={(event) => setText(event.target.value)}
        onKeyDown={({key}) => key === 'Enter' && confirm()}
        style={{
          width: '100%',
          boxSizing: 'border-box',
          marginTop: 16,
          padding: '8px 12px',
          border: '1px solid #8a8a8a',
          borderRadius: 8,
          font: 'inherit',
          fontSize: 17,
        }}
      />
      <Calendar
        date={picked.isValid() ? picked : moment(date)}
        min={min}
        max={max}
        isDark={isDark}
        onChange={(changed) => setText(toDayText(changed))}
      />
      <div style={{display: 'flex', gap: 10, marginTop: 16}}>
        <DialogButton label="Cancel" isDark={isDark} onPress={onCancel} />
        <DialogButton
          label="Confirm"
          kind="strong"
          isDark={isDark}
          isDisabled={!isAllowed}
          onPress={confirm}
        />
      </div>
    </Dialog>
  )
}
