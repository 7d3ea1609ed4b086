/*
 * Locks or unlocks a card and shows how the request goes. The thunk picks the action for physical
 * or other cards, and both run under the card's id. The component reads loading and error from the
 * store by that same id, so the state outlives the component. After loading ends it stays busy
 * until the spinner has shown the outcome.
 */
import {Box} from '@/design-system/components/Box'
import {Spinner} from '@/design-system/components/Spinner'
import {Svg} from '@/design-system/components/Svg'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {useLoadingCycle} from '@/design-system/components/useLoadingCycle'
import {updateCardStatus} from '@/store/cards/actions'
import {AccountStatusEnum, CardStatusEnum, CardTypeEnum, type CardStatus} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {changePhysicalCardStatus} from '@/store/physicalCards/actions'
import {selectCardById} from '@/store/physicalCards/selectors'
import {PhysicalCardStatusUpdate} from '@/store/physicalCards/types'
import {selectErroredSelectorByRequestId, selectRequestLoadingByRequestId} from '@/store/requests/selectors'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk} from '@/store/types'
import {lookOf} from '../statusLooks'

interface ToggledCard {
  cardId: string
  cardHolderId: string
  status: CardStatus
}

/** Whatever isn't active, also a status that we don't know, can only be unlocked. */
const canLock = ({status}: ToggledCard) => status === CardStatusEnum.ACTIVE

/** The request goes by the card's own id. */
const toggleLock =
  (card: ToggledCard): AppThunk<Promise<Outcome<CardStatus>>> =>
  (dispatch, getState) => {
    const {cardId, cardHolderId} = card
    // The type is looked up in the store, not passed in. A card that isn't found there takes the
    // second path, like a digital one.
    if (selectCardById(getState(), cardId)?.type === CardTypeEnum.PHYSICAL) {
      const {DEFAULT_LOCK, DEFAULT_UNLOCK} = PhysicalCardStatusUpdate
      // The direction comes from the status at the time of the press: ACTIVE gives DEFAULT_LOCK,
      // FROZEN gives DEFAULT_UNLOCK.
      const replacementReason = canLock(card) ? DEFAULT_LOCK : DEFAULT_UNLOCK
      return dispatch(
        changePhysicalCardStatus(cardHolderId, {physicalCardId: cardId, replacementReason}, cardId),
      )
    }
    const status = canLock(card) ? AccountStatusEnum.DEACTIVATE : AccountStatusEnum.ACTIVE
    // The id goes in twice: in the body to name the card, and last as the request id that the
    // selectors below look for. With another id there, the toggle wouldn't notice its own request.
    return dispatch(updateCardStatus(cardHolderId, {cardId, status}, cardId))
  }

/**
 * The name is used for the spoken label and isn't part of what goes to the thunk.
 */
interface LockToggleProps extends ToggledCard {
  name: string
}

/** Locks or unlocks one card; while that runs, also when its screen was left and opened again, it can't be pressed. */
export const LockToggle = ({name, ...card}: LockToggleProps) => {
  const request = useServerAction(toggleLock)
  // Read from the store and not from `request`, as a toggle mounted anew must also see a request
  // that an earlier one began.
  const isLoading = useAppSelector((state) => selectRequestLoadingByRequestId(state, card.cardId))
  const hasError = useAppSelector((state) => !!selectErroredSelectorByRequestId(state, card.cardId))
  // isBusy lasts longer than isLoading: the spinner calls `finish` when it is through, and until
  // then the button stays disabled. That leaves time for the check or the cross before the padlock
  // returns.
  const {isBusy, finish} = useLoadingCycle(isLoading)

  // A failure counts from either source: `request` remembers it when the store's error has been
  // cleared, and the store knows of it when this toggle didn't start the request.
  return (
    <TouchableBox
      ml={10}
      accessibilityLabel={`${canLock(card) ? 'Lock' : 'Unlock'} ${name}`}
      accessibilityState={{disabled: isBusy, busy: isBusy}}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={() => void request.run(card)}
    >
      {isBusy ? (
        <Box width={40} height={40} borderRadius={20} p={10} backgroundColor="zuntoYellow">
          <Spinner
            variant="secondary"
            size={20}
            isLoading={isLoading}
            // Whoever closes the message of the failure clears it from the store.
            isFailed={request.isFailed || hasError}
            onLoadingFinish={finish}
          />
        </Box>
      ) : (
        <Svg source={lookOf(card.status).toggle} width={40} height={40} />
      )}
    </TouchableBox>
  )
}
