import {useState} from 'react'

/** A button or switch stays busy from the start of its action until the spinner has played its ending. */
export const useLoadingCycle = (isLoading: boolean, onLoadingFinish?: () => void) => {
  const [isFinishing, setFinishing] = useState(false)
  if (isLoading && !isFinishing) setFinishing(true)
  return {
    isBusy: isLoading || isFinishing,
    finish: () => {
      setFinishing(false)
      onLoadingFinish?.()
    },
  }
}
