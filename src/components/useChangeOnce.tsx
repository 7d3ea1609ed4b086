import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {NO_ANSWER} from '@/overlays/modal-contents/notKnownYetModal'
import {notSent} from '@/overlays/modal-contents/notSent'
import {useJustChecking} from '@/overlays/modal-contents/useJustChecking'
import type {MayRepeat} from '@/store/orders/changeOnce'
import {CalledOff, fateOf} from '@/store/orders/fate'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk} from '@/store/types'
import {useIsThere} from './useIsThere'

interface Change {
  /** Such as "your task has been created". */
  deed: string
  /** Such as "Create another one?" */
  another: string
  /** Where it shows whether it has been done. */
  place: {name: string; open: () => void}
  onRefused?: (error: unknown, failure: unknown) => void
}

/**
 * Runs a server action that nobody wants done twice. While it isn't known what became of the first, whoever sends the
 * same again is asked before anything goes out. `explain` tells why it failed, as far as that is known.
 */
export const useChangeOnce = <Value,>(
  send: (mayRepeat: MayRepeat) => AppThunk<Promise<Outcome<Value>>>,
  {deed, another, place, onRefused}: Change,
) => {
  const check = useJustChecking()
  const openError = useErrorModal()
  const isThere = useIsThere()

  const unknownEnd = `It isn’t known yet whether ${deed}. Please check ${place.name} before you try again.`
  const ask = async () => (isThere() ? check(`It still isn’t known whether ${deed}. ${another}`) : undefined)
  const mayRepeat: MayRepeat = Object.assign(ask, {isThere})

  const explain = (error: unknown, failure: unknown) => {
    // Merely closed, the question leaves everything as it is.
    if (failure instanceof CalledOff) return failure.answer === 'no' ? place.open() : undefined
    const fate = fateOf(failure)
    if (fate === 'refused') return onRefused?.(error, failure)
    if (fate === 'not sent') return openError(notSent)
    openError({
      ...defaultErrorContent.uhoh,
      title: NO_ANSWER,
      body: unknownEnd,
      button: {label: `Back to ${place.name}`, onPress: place.open},
    })
  }

  return {...useServerAction(() => send(mayRepeat)), explain, unknownEnd}
}
