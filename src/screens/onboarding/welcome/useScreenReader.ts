/*
 * Asks the platform once whether a screen reader runs, then follows its change events until
 * unmount; the value is false before an answer.
 */
import {useEffect, useState} from 'react'
import {AccessibilityInfo} from 'react-native'

/** Whether a screen reader is on. */
export const useScreenReader = () => {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => {})
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn)
    return () => subscription.remove()
  }, [])
  return isOn
}
