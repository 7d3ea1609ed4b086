/*
 * Turns a requested card status into a question, a request and a result. The hook reads the
 * child's name and card id from the store, looks up the pair of modals for the status and hands
 * them to useConfirmedAction together with the request. The handler is returned along with the
 * status enum, so that a caller can name the status it wants without another import.
 */
import {nickNameOrFirstName} from '@/core/format/names'
import {updateCardStatus} from '@/store/cards/actions'
import {getCardByMemberId} from '@/store/cards/selectors'
import {AccountStatusEnum, type AccountStatus} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {getChildById} from '@/store/members/selectors'
import {
  lockCardConfirmationModal,
  lockCardDismissableModal,
  unlockCardConfirmationModal,
  unlockCardDismissableModal,
} from './modals'
import {useConfirmedAction} from '@/components/useConfirmedAction'

/**
 * Keyed by the status that the card is to get, not the one it has: DEACTIVATE leads to the lock
 * texts, ACTIVE to the unlock texts. A further status needs its own entry, as the handler
 * destructures whatever it finds here.
 */
const CHANGES = {
  [AccountStatusEnum.DEACTIVATE]: {
    question: {name: 'Lock Smart Card', content: lockCardConfirmationModal},
    result: {name: 'Smart Card is Locked', content: lockCardDismissableModal},
  },
  [AccountStatusEnum.ACTIVE]: {
    question: {name: 'Unlock Smart Card', content: unlockCardConfirmationModal},
    result: {name: 'Smart Card is Unlocked', content: unlockCardDismissableModal},
  },
}

/** Locks and unlocks a child's digital card, after a question. */
export const useCardStatusUpdate = (childMemberId: string) => {
  const name = useAppSelector((state) => nickNameOrFirstName(getChildById(state, childMemberId)))
  const cardId = useAppSelector((state) => getCardByMemberId(state, childMemberId)?.accountId ?? '')
  const confirm = useConfirmedAction()

  const handleCardStatusUpdate = (status: AccountStatus) => {
    const {question, result} = CHANGES[status]
    confirm({
      ask: (onYes) => ({name: question.name, component: question.content(name, onYes)}),
      action: () => updateCardStatus(childMemberId, {cardId, status}),
      done: {name: result.name, component: result.content(name)},
      // The request opens the card-lock error modal itself.
      onRefused: () => {},
    })
  }

  return {handleCardStatusUpdate, AccountStatusEnum}
}
