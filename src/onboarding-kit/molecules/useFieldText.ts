import {useEffect, useEffectEvent, useState} from 'react'

/**
 * A field's own text. Its owner hears of all that a person does to it, but not of the texts that the owner gave; one
 * that gave none hears at once that the field is empty.
 */
export const useFieldText = (given: string | undefined, onChange?: (text: string) => void) => {
  const [text, setText] = useState(given ?? '')
  const [lastGiven, setLastGiven] = useState(given)
  if (given !== lastGiven) {
    setLastGiven(given)
    setText(given ?? '')
  }

  const reportStart = useEffectEvent(() => {
    if (given === undefined) onChange?.('')
  })
  useEffect(() => reportStart(), [])

  const change = (next: string) => {
    setText(next)
    onChange?.(next)
  }
  return [text, change] as const
}
