import {useEffect, useEffectEvent} from 'react'
import type {FieldName} from './createFormStore'
import {useFormContext} from './Form'

/** A function that takes the blanks from the ends of a form's text. It also runs before each submit. */
export const useTrimming = (name: FieldName, isWanted: boolean) => {
  const form = useFormContext()
  const trim = () => {
    const text = form.getValue(name)
    if (isWanted && typeof text === 'string') form.setValue(name, text.trim())
  }
  const trimNow = useEffectEvent(trim)
  useEffect(() => form.tidyBeforeSubmit(() => trimNow()), [form])
  return trim
}
