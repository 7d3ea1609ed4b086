/*
 * Turns what the store knows about one child into the model that ChildCard draws. Several small
 * hooks each build a part: the actions for a pending invitation, those for an active account, and
 * the card action, which depends on a feature flag. useChildCardData calls them all and picks the
 * set that fits the child. Presses either navigate to another stack or, for locking and
 * invitations, go through handlers that come from hooks of their own.
 */
import Decimal from 'decimal.js'
import {useConfirmedAction} from '@/components/useConfirmedAction'
import {nickNameOrFirstName} from '@/core/format/names'
import {navigate} from '@/routing/navigation'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {updateCardStatus} from '@/store/cards/actions'
import {getCardByMemberId, getBalance, getCardBalanceByMemberId} from '@/store/cards/selectors'
import {AccountStatusEnum, type AccountStatus} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {
  getChildById,
  hasChildCard,
  hasChildLoggedIn,
  isChildCardLocked,
  isChildActivated,
} from '@/store/members/selectors'
import {selectHasChildReportCard} from '@/store/physicalCards/selectors'
import {selectIsMemberLoading} from '@/store/requests/selectors'
import {selectActiveTaskCount} from './activeTasks'
import type {ChildAction} from './ChildAction'
import {ChildCard, type ChildCardModel} from './ChildCard'
import {
  lockCardConfirmationModal,
  lockCardDismissableModal,
  unlockCardConfirmationModal,
  unlockCardDismissableModal,
} from './modals'
import {useChildCardMessage} from './useChildCardMessage'
import {useChildInvitation} from './useChildInvitation'

/** What a parent can do about an invitation that hasn't been accepted. */
const useChildInvitationPendingActions = (childMemberId: string): ChildAction[] => {
  // A request under way for this child disables all the invitation buttons at once, so a second
  // one can't be started from here meanwhile.
  const disabled = useAppSelector((state) => selectIsMemberLoading(state, childMemberId))
  const hasInviteCodes = useFeatureFlag('INVITE_CODE_FEATURE')
  const {handleCancelInvitation, handleResendInvitation} = useChildInvitation(childMemberId)

  const resend: ChildAction = {
    label: 'Resend',
    svg: 'ChildActionsResendInvitation',
    onPress: handleResendInvitation,
    disabled,
  }
  const cancel: ChildAction = {
    label: 'Cancel',
    svg: 'ChildActionsCancelInvitation',
    onPress: () => handleCancelInvitation(),
    disabled,
  }
  const edit: ChildAction = {
    label: 'Edit',
    svg: 'ChildActionsEdit',
    onPress: () => navigate('InviteAChildStack', {screen: 'InvitationEdit', params: {childMemberId}}),
    disabled,
  }
  const code: ChildAction = {
    label: 'Invite Code',
    svg: 'ChildActionsInviteCode',
    onPress: () => navigate('InviteAChildStack', {screen: 'InvitationCode', params: {childMemberId}}),
    disabled,
  }
  // There are three buttons either way: with invite codes, the code takes the place of cancelling.
  return hasInviteCodes ? [resend, edit, code] : [resend, cancel, edit]
}

/**
 * Keyed by the status that is asked for, not the present one: DEACTIVATE holds the texts for
 * locking, ACTIVE those for unlocking. The question's content takes a name and a callback, the
 * result's only a name. A further status would need an entry here before handleCardStatusUpdate
 * could take it.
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
const useCardStatusUpdate = (childMemberId: string) => {
  const name = useAppSelector((state) => nickNameOrFirstName(getChildById(state, childMemberId)))
  const cardId = useAppSelector((state) => getCardByMemberId(state, childMemberId)?.accountId ?? '')
  const confirm = useConfirmedAction()

  // Hands over the whole course of a change: the question, the request that a yes leads to, and
  // the modal that tells of success. `status` picks the texts and also goes into the request, so
  // the two can't differ.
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

/**
 * Goes with a disabled "Send money", whose press then opens a toast with this text.
 */
const NO_FUNDS = 'Looks like you do not have funds. Please add funds to your Zunto Wallet.'

/** The last action of an activated child: the card manager, or a plain lock while there are no physical cards. */
const useCardAction = (childMemberId: string): ChildAction => {
  // All the hooks below run whichever way this flag stands, since their number mustn't change
  // between renders; the choice is made only afterwards.
  const hasPhysicalCards = useFeatureFlag('PHYSICAL_CARD_FEATURE')
  const hasLoggedIn = useAppSelector((state) => hasChildLoggedIn(state, childMemberId))
  const hasCard = useAppSelector((state) => hasChildCard(state, childMemberId))
  const isLocked = useAppSelector((state) => isChildCardLocked(state, childMemberId))
  const isLoading = useAppSelector((state) => selectIsMemberLoading(state, childMemberId))
  // Either kind of report is enough for the red dot on "Manage Card".
  const hasReport = useAppSelector(
    (state) =>
      selectHasChildReportCard(state, childMemberId, 'UNAUTHORIZED_TRANSACTIONS') ||
      selectHasChildReportCard(state, childMemberId, 'LOST_STOLEN'),
  )
  const {handleCardStatusUpdate, AccountStatusEnum} = useCardStatusUpdate(childMemberId)

  // The card manager only asks that the child has logged in. It opens for a locked card too, and
  // while a request is under way.
  if (hasPhysicalCards)
    return {
      label: 'Manage Card',
      svg: 'ChildActionsManageCard',
      onPress: () => navigate('ManageCardsStack', {screen: 'ManageCards', params: {childMemberId}}),
      disabled: !hasLoggedIn,
      hasUpdate: hasReport,
    }
  // Unlocking doesn't depend on whether the child has logged in; locking, below, does.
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
const useChildActions = (childMemberId: string): ChildAction[] => {
  // getBalance is given no child id, so the answer is the same on each child's card.
  const hasFunds = useAppSelector((state) => getBalance(state) > 0)
  const hasLoggedIn = useAppSelector((state) => hasChildLoggedIn(state, childMemberId))
  const isLocked = useAppSelector((state) => isChildCardLocked(state, childMemberId))
  const isLoading = useAppSelector((state) => selectIsMemberLoading(state, childMemberId))
  const cardAction = useCardAction(childMemberId)

  // "Send money" tells a reason only when funds are lacking. With a balance of 0 it is disabled
  // but pressable, and a press opens the toast; with funds and a locked card the reason is '', so
  // a press does nothing. Setting a task needs neither funds nor an unlocked card.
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

/** Stands for a child who isn't loaded yet. */
export const PLACEHOLDER: ChildCardModel = {
  childData: {},
  activeTasks: 0,
  childMemberId: '1',
  message: 'loading...',
  isPendingInvitation: false,
  childBalance: new Decimal(1),
}

/**
 * Builds the model for one card. Both sets of actions are made on each render, because hooks can't
 * be called conditionally, and one of them is then dropped.
 */
export const useChildCardData = (childMemberId: string, index: number): ChildCardModel => {
  const childData = useAppSelector((state) => getChildById(state, childMemberId))
  // Whoever isn't activated is shown as invited, with the invitation's buttons in place of the
  // usual ones.
  const isPendingInvitation = !useAppSelector((state) => isChildActivated(state, childMemberId))
  const childBalance = useAppSelector((state) => getCardBalanceByMemberId(state, childMemberId))
  const activeTasks = useAppSelector((state) => selectActiveTaskCount(state, childMemberId))
  const message = useChildCardMessage(childMemberId)
  const actions = useChildActions(childMemberId)
  const invitationActions = useChildInvitationPendingActions(childMemberId)
  // Has to stay below the last hook: returning earlier would change how many hooks run once the
  // child is loaded.
  if (!childData) return PLACEHOLDER
  return {
    index,
    message,
    actions: isPendingInvitation ? invitationActions : actions,
    childMemberId,
    childBalance,
    childData,
    isPendingInvitation,
    activeTasks,
  }
}

/** One child's card, fed from the store: a change to one child draws one card again. */
export const ChildConnectedCard = ({childMemberId, index}: {childMemberId: string; index: number}) => (
  <ChildCard {...useChildCardData(childMemberId, index)} />
)
