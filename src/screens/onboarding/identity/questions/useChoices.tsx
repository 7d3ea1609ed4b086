/*
 * Fetches a list on mount and again for each new attempt, and offers a retry in a modal when that
 * fails. The attempt number ties this together: a retry raises it, which reruns the effect, and a
 * failure copies it to failedAttempt. The function passed in must keep its identity between
 * renders, or the effect would fetch again after each one.
 */
import {useEffect, useState} from 'react'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useWhenFailed} from '@/overlays/modal-slot/useWhenFailed'
import {countSignOuts} from '@/store/http/tokens'

const {uhoh} = defaultErrorContent

/** What the back end lets people choose from; nothing while it is on its way. `failure` names the modal that offers another try. */
export const useChoices = <Item extends object>(fetchItems: () => Promise<Item[]>, failure: string) => {
  const [items, setItems] = useState<Item[]>()
  const [attempt, setAttempt] = useState(1)
  // Starts below the first attempt, so that even the first failure, from 0 to 1, is a change.
  const [failedAttempt, setFailedAttempt] = useState(0)
  const {openModal} = useModalSlot()

  useWhenFailed(failedAttempt, () => {
    const tryAgain = () => {
      setItems(undefined)
      setAttempt(attempt + 1)
    }
    const button = {...uhoh.button, onPress: tryAgain}
    openModal({name: failure, component: <ErrorModal {...uhoh} button={button} />})
  })

  useEffect(() => {
    // Cleared on unmount and before the next fetch, so a late answer can't overwrite a newer one.
    let isWanted = true
    const signOutsBefore = countSignOuts()
    fetchItems().then(
      (answer) => isWanted && setItems(answer),
      () => {
        if (!isWanted) return
        setItems([])
        if (countSignOuts() === signOutsBefore) setFailedAttempt(attempt)
      },
    )
    return () => {
      isWanted = false
    }
  }, [fetchItems, attempt])
  return items
}
