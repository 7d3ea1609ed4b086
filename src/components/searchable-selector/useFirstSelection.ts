import {useEffect, useEffectEvent} from 'react'

/** A choice that was there before the field is the form's from the start. */
export const useFirstSelection = <Selection>(
  selected: Selection | undefined,
  commit: (selection: Selection) => void,
) => {
  const commitFirst = useEffectEvent(() => {
    const isEmpty = Array.isArray(selected) && selected.length === 0
    if (selected !== undefined && !isEmpty) commit(selected)
  })
  useEffect(() => commitFirst(), [])
}
