import {useEffect, useRef} from 'react'

/** Whether anybody still sees what the caller draws. */
export const useIsThere = () => {
  const isThere = useRef(false)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])
  return () => isThere.current
}
