import {use, useEffect, useEffectEvent, useRef, useState} from 'react'
import {notKnownYetModal} from '@/overlays/modal-contents/notKnownYetModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {LONGEST_STAY} from '@/routing/longestStay'
import {StayContext} from '@/routing/StayingScreen'
import {countSignOuts} from '@/store/http/tokens'
import type {ServerActionState} from '@/store/requests/useServerAction'

/** In which session a request has been waited for too long. */
const useLateSession = (isLoading: boolean) => {
  const [session, setSession] = useState<number>()
  useEffect(() => {
    if (!isLoading) return
    const timer = setTimeout(() => setSession(countSignOuts()), LONGEST_STAY)
    return () => {
      clearTimeout(timer)
      setSession(undefined)
    }
  }, [isLoading])
  return session
}

type Waiting = Pick<ServerActionState, 'isLoading' | 'callOff' | 'unknownEnd'>

/**
 * Keeps people on the page of a request for as long as that is busy, and not without end: whoever leaves a request that
 * isn't answered is told so. `letGo` is for whatever leads on.
 */
export const useStay = ({isLoading, callOff, unknownEnd}: Waiting, isBusy = isLoading) => {
  const screen = use(StayContext)
  const {openModal} = useModalSlot()
  const lateSession = useLateSession(isBusy && isLoading && !callOff)
  const isHeld = isBusy && lateSession === undefined
  const release = useRef(() => {})

  const callOffNow = useEffectEvent(() => callOff?.() ?? false)
  const canCallOff = callOff !== undefined
  const hold = screen?.hold
  useEffect(() => {
    if (!isHeld || !hold) return
    release.current = hold(canCallOff ? () => callOffNow() : undefined)
    return () => release.current()
  }, [isHeld, canCallOff, hold])

  const tell = useEffectEvent(() => {
    if (screen && unknownEnd && lateSession === countSignOuts()) openModal(notKnownYetModal(unknownEnd))
  })
  useEffect(() => () => tell(), [])

  return {isHeld, letGo: () => release.current()}
}
