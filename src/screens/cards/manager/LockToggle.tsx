import {Box} from '@/design-system/components/Box'
import {Spinner} from '@/design-system/components/Spinner'
import {Svg} from '@/design-system/components/Svg'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {useLoadingCycle} from '@/design-system/components/useLoadingCycle'
import {AccountStatusEnum, type CardStatus} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {selectErroredSelectorByRequestId, selectRequestLoadingByRequestId} from '@/store/requests/selectors'
import {useServerAction} from '@/store/requests/useServerAction'
import {lookOf} from './statusLooks'
import {toggleCardLock} from './toggleCardLock'

interface LockToggleProps {
  cardId: string
  cardHolderId: string
  status: CardStatus
  name: string
}

/** Locks or unlocks one card; while that runs, also when its screen was left and opened again, it can't be pressed. */
export const LockToggle = ({name, ...card}: LockToggleProps) => {
  const request = useServerAction(toggleCardLock)
  const isLoading = useAppSelector((state) => selectRequestLoadingByRequestId(state, card.cardId))
  const hasError = useAppSelector((state) => !!selectErroredSelectorByRequestId(state, card.cardId))
  const {isBusy, finish} = useLoadingCycle(isLoading)
  const {toggle, account} = lookOf(card.status)
  const verb = account === AccountStatusEnum.ACTIVE ? 'Lock' : 'Unlock'

  return (
    <TouchableBox
      ml={10}
      accessibilityLabel={`${verb} ${name}`}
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
        <Svg source={toggle} width={40} height={40} />
      )}
    </TouchableBox>
  )
}
