import {useEffect, useRef, useState} from 'react'

/** Long enough for the focus to arrive where a press or the Tab key sends it. */
const ON_THE_WAY = 150

/** Whether someone is at a field or at what belongs to it. A press beside the field takes its focus first. */
export const useStay = (onLeave: () => void) => {
  const [isThere, setThere] = useState(false)
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(leaving.current), [])

  const leave = () => {
    clearTimeout(leaving.current)
    setThere(false)
    onLeave()
  }

  return {
    isThere,
    stay: () => {
      clearTimeout(leaving.current)
      setThere(true)
    },
    leave,
    leaveSoon: () => {
      clearTimeout(leaving.current)
      leaving.current = setTimeout(leave, ON_THE_WAY)
    },
  }
}
