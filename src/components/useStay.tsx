import {use, useEffect, useEffectEvent, useRef, useState} from 'react'
import {useHasLasted} from '@/core/hooks/useHasLasted'
import {notKnownYetModal} from '@/overlays/modal-contents/notKnownYetModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {LONGEST_STAY} from '@/routing/longestStay'
import {StayContext} from '@/routing/StayingScreen'
import {countSignOuts} from '@/store/http/tokens'
import type {ServerActionState} from '@/store/requests/useServerAction'

export type Waiting = Pick<ServerActionState, 'isLoading' | 'callOff' | 'unknownEnd'>

/**
 * Keeps people on the page of a change for as long as that is busy, and not without end: whoever leaves one that isn't
 * answered, and does harm when it is done again, is told so. `letGo` is for whatever leads on.
 */
export const useStay = ({isLoading, callOff, unknownEnd}: Waiting, isBusy = isLoading) => {
  const screen = use(StayContext)
  const {openModal} = useModalSlot()
  const isLate = useHasLasted(isBusy && isLoading && !callOff, LONGEST_STAY)
  const isHeld = isBusy && !isLate
  const release = useRef(() => {})

  const callOffNow = useEffectEvent(() => callOff?.() ?? false)
  const canCallOff = callOff !== undefined
  const hold = screen?.hold
  useEffect(() => {
    if (!isHeld || !hold) return
    release.current = hold(canCallOff ? () => callOffNow() : undefined)
    return () => release.current()
  }, [isHeld, canCallOff, hold])

  const [session] = useState(countSignOuts)
  const tell = useEffectEvent(() => {
    if (screen && isLate && unknownEnd && countSignOuts() === session) openModal(notKnownYetModal(unknownEnd))
  })
  useEffect(() => () => tell(), [])

  return {isHeld, letGo: () => release.current()}
}
