/*
 * Builds the buttons for an active child as plain data: label, picture, handler and disabled flag.
 * useChildActions makes the money and task entries itself and takes the last one from
 * useCardAction, which picks one of three shapes from the feature flag and the lock state. A press
 * either navigates to another stack or passes the wanted status to the handler of
 * useCardStatusUpdate.
 */
import {navigate} from '@/navigation/navigation'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {getBalance} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {hasChildCard, hasChildLoggedIn, isChildCardLocked} from '@/store/members/selectors'
import {selectHasChildReportCard} from '@/store/physicalCards/selectors'
import {selectIsMemberLoading} from '@/store/requests/selectors'
import type {ChildAction} from './ChildAction'
import {useCardStatusUpdate} from './useCardStatusUpdate'

const NO_FUNDS = 'Looks like you do not have funds. Please add funds to your Zunto Wallet.'

/** The last action of an activated child: the card manager, or a plain lock while there are no physical cards. */
const useCardAction = (childMemberId: string): ChildAction => {
  const hasPhysicalCards = useFeatureFlag('PHYSICAL_CARD_FEATURE')
  const hasLoggedIn = useAppSelector((state) => hasChildLoggedIn(state, childMemberId))
  const hasCard = useAppSelector((state) => hasChildCard(state, childMemberId))
  const isLocked = useAppSelector((state) => isChildCardLocked(state, childMemberId))
  const isLoading = useAppSelector((state) => selectIsMemberLoading(state, childMemberId))
  // Either kind of report sets the mark, and only the manage entry carries it; the lock and unlock
  // entries have no hasUpdate.
  const hasReport = useAppSelector(
    (state) =>
      selectHasChildReportCard(state, childMemberId, 'UNAUTHORIZED_TRANSACTIONS') ||
      selectHasChildReportCard(state, childMemberId, 'LOST_STOLEN'),
  )
  // Called ahead of the branches because hooks must run in the same order on each render, even
  // though the manage entry has no use for the handler.
  const {handleCardStatusUpdate, AccountStatusEnum} = useCardStatusUpdate(childMemberId)

  // The flag is tested first, so a locked card still gives the manage entry while physical cards
  // are on. That entry ignores isLoading and asks for a login only.
  if (hasPhysicalCards)
    return {
      label: 'Manage Card',
      svg: 'ChildActionsManageCard',
      onPress: () => navigate('ManageCardsStack', {screen: 'ManageCards', params: {childMemberId}}),
      disabled: !hasLoggedIn,
      hasUpdate: hasReport,
    }
  // Unlocking doesn't require a login, whereas locking below does. It needs an existing card and
  // no running request.
  if (isLocked)
    return {
      label: 'Unlock card',
      icon: 'unlockCard',
      onPress: () => handleCardStatusUpdate(AccountStatusEnum.ACTIVE),
      disabled: !hasCard || isLoading,
    }
  return {
    label: 'Lock card',
    icon: 'lockCard',
    onPress: () => handleCardStatusUpdate(AccountStatusEnum.DEACTIVATE),
    disabled: !hasLoggedIn || !hasCard || isLoading,
  }
}

/** What a parent can do for a child whose account is active. */
export const useChildActions = (childMemberId: string): ChildAction[] => {
  const hasFunds = useAppSelector((state) => getBalance(state) > 0)
  const hasLoggedIn = useAppSelector((state) => hasChildLoggedIn(state, childMemberId))
  const isLocked = useAppSelector((state) => isChildCardLocked(state, childMemberId))
  const isLoading = useAppSelector((state) => selectIsMemberLoading(state, childMemberId))
  const cardAction = useCardAction(childMemberId)

  // Sending money needs more than setting a task: a balance above zero and an unlocked card as
  // well. The reason text follows the balance alone, so with a balance of 0 it is NO_FUNDS even if
  // the card is locked too, while with 25 and a locked card the button is disabled without that
  // text.
  return [
    {
      label: 'Send money',
      svg: 'ChildActionsSendMoney',
      onPress: () => navigate('SendMoneyStack', {screen: 'SendMoney', params: {childMemberId}}),
      disabled: !hasLoggedIn || !hasFunds || isLoading || isLocked,
      disabledReason: hasFunds ? '' : NO_FUNDS,
    },
    {
      label: 'Set a task',
      svg: 'ChildActionsSetTask',
      onPress: () =>
        navigate('TaskCreationStack', {
          screen: 'TaskCreation',
          params: {childMemberId, navigatedFromTab: 'Home'},
        }),
      disabled: !hasLoggedIn || isLoading,
    },
    cardAction,
  ]
}
