import {useEffect, useState} from 'react'

/** Whether something has been going on for so long. */
export const useHasLasted = (isGoingOn: boolean, longest: number) => {
  const [hasLasted, setLasted] = useState(false)
  useEffect(() => {
    if (!isGoingOn) return
    const timer = setTimeout(() => setLasted(true), longest)
    return () => {
      clearTimeout(timer)
      setLasted(false)
    }
  }, [isGoingOn, longest])
  return hasLasted
}
