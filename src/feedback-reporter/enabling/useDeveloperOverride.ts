import {useContext, useEffect, useEffectEvent, useState} from 'react'
import {showAlert} from '@/platform/alert'
import {ConsumerProps, isOn} from './ConsumerProps'

const HALF_AN_HOUR = 1_800_000
const DAY = 86_400_000
const FOR_GOOD = 999

const expiryAfter = (days: number) =>
  days >= FOR_GOOD ? undefined : new Date(Date.now() + (days > 0 ? days * DAY : HALF_AN_HOUR)).toISOString()

interface Options {
  /** How many taps it takes; 10 when absent or 0. */
  times?: number
  /** 0: half an hour; 999: for good. */
  numDaysToExpire?: number
}

/** A hidden switch: enough taps turn the feedback reporter on. */
export const useDeveloperOverride = ({times, numDaysToExpire = 0}: Options = {}) => {
  const {DUZAPermission, setDUZAPermission} = useContext(ConsumerProps)
  const {isEnabled} = DUZAPermission
  const [count, setCount] = useState(0)
  const isReached = count >= (times || 10)

  const turnOn = useEffectEvent(() => {
    if (isReached) setDUZAPermission({isEnabled: true, expires: expiryAfter(numDaysToExpire)})
  })
  useEffect(() => turnOn(), [count])

  useEffect(() => {
    if (!isEnabled || !isReached) return
    showAlert('DUZA', 'The feedback reporter is now enabled. Take a screenshot to send feedback.', [
      {text: 'Okay'},
    ])
  }, [isEnabled, isReached, count])

  return {
    increment: () => {
      // Nothing draws the screen anew when the time is over.
      if (!isOn(DUZAPermission)) setCount((taps) => taps + 1)
    },
  }
}
