/*
 * Makes, locks, reads and replaces digital cards, and moves money to and from them. The server
 * calls run inside `track`, with one request type for each operation. Changes to the family's
 * cards go through `changeInFamily`, whose `find` recognises in the state that a change has
 * happened; transfers and deposits go through `moveMoney`, which looks in a history instead. The
 * loaders for the own card chain these steps and must make the card before they read its balance.
 */
import type Decimal from 'decimal.js'
import {readSum} from '@/core/format/money'
import {device} from '@/platform/device'
import {isFeatureFlagSet} from '../appConfig/isFeatureFlagSet'
import {getFeatureFlags} from '../appConfig/selectors'
import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {RequestFailure} from '../http/RequestFailure'
import {requireList, requireRecord} from '../http/shape'
import {getMembers} from '../members/actions'
import {changeInFamily} from '../members/changeInFamily'
import {
  currentUserState,
  getCurrentUserMemberId,
  getMemberById,
  isCurrentUserParent,
} from '../members/selectors'
import {setMemberCard} from '../members/setters'
import {UserType, type Member} from '../members/types'
import {mapById} from '../normalise'
import {nobodyToAsk, type Customer} from '../orders/changeOnce'
import {Refusal} from '../orders/fate'
import {keptOrders} from '../orders/keptOrders'
import {physicalCardSchema} from '../physicalCards/schema'
import {selectHasAllLockedCard, selectPhysicalCardsByMemberId} from '../physicalCards/selectors'
import type {PhysicalCard, PhysicalCardsMap} from '../physicalCards/types'
import {asPayload, freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import {readNow} from '../requests/stale'
import {ErrorModalTypeEnum} from '../requests/types'
import {readAtSignIn} from '../session/readAtSignIn'
import {getCurrentUsersTransactions} from '../transactions/actions'
import type {AppThunk, RootState} from '../types'
import {
  formatAddFundsResponsePayload,
  type LoadAmounts,
  type LoadedAmounts,
  type VQLAccount,
} from './fundingAccounts'
import {moveMoney} from './moveMoney'
import {cardSchema} from './schema'
import {getCardByMemberId, getCurrentUserCard} from './selectors'
import {clearCardDetails} from './setters'
import {
  AccountStatusEnum,
  CardStatusEnum,
  type AccountStatus,
  type Card,
  type CardDetails,
  type CardsMap,
  type CardStatus,
} from './types'

type Answered = Record<string, unknown>
/**
 * Shared by the requests that lock, report and replace a card.
 */
const modal = ErrorModalTypeEnum.LOCK_CARD_ERROR_MODAL

/**
 * Takes a single card or a list; the result is keyed by `accountId`, which `requestNewDigitalCard`
 * relies on to pick its card.
 */
const toCards = (answer: unknown) => mapById<Card>(answer, cardSchema)

interface NewCard {
  /** During a sign-in the store doesn't know yet who it is for. */
  memberId?: string
  /** Whether the family may be read to find one whose answer was lost. */
  mayLook?: boolean
}

/** Gives the signed-in member a digital card. */
export const createCard =
  ({memberId, mayLook = true}: NewCard = {}): AppThunk<Promise<Outcome<CardsMap>>> =>
  (dispatch, getState) =>
    track(
      dispatch,
      {type: 'CARDS/CREATE_CARD', requestId: freshId()},
      () => {
        const holderId = memberId ?? getCurrentUserMemberId(getState())
        // A card that the family already shows for the holder counts as the one asked for, so a
        // lost answer needn't lead to a second card. It comes back in the shape that `toCards`
        // gives: one entry under its `accountId`.
        const find = (state: RootState) => {
          const card = getCardByMemberId(state, holderId)
          return card && {[card.accountId]: card}
        }
        const send = async () => {
          const {data} = await apiClient.post<{accountId: string; user: {memberId: string}}>('/cards')
          // Cards are looked up through their member, so without this link the new card would be
          // in the store but `getCardByMemberId` wouldn't find it.
          dispatch(setMemberCard({cardId: data.accountId, memberId: data.user.memberId}))
          return toCards(data)
        }
        const change = {name: `card of ${holderId}`, find, mayLook: () => mayLook, customer: nobodyToAsk}
        return dispatch(changeInFamily<CardsMap>(change, send))
      },
      asPayload,
    )

/** Locks or unlocks a digital card. */
export const updateCardStatus =
  (
    memberId: string,
    {status, cardId}: {status: AccountStatus; cardId: string},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<CardStatus>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CARDS/UPDATE_CARD_STATUS', requestId, memberId, modal, errorOf: wholeFailure},
      () => {
        // The request names an account status, but the store holds a card status: ACTIVE is looked
        // for as ACTIVE, and any other status as CANCELLED.
        const wanted = status === AccountStatusEnum.ACTIVE ? CardStatusEnum.ACTIVE : CardStatusEnum.CANCELLED
        // Gives the status itself, as `send` does, or undefined while the card is missing or still
        // shows another one.
        const find = ({cards}: RootState) => (cards[cardId]?.status === wanted ? wanted : undefined)
        const send = async () => {
          const {data} = await apiClient.patch('cards/status', {status, childMemberId: memberId})
          return requireRecord<{accountStatus: CardStatus}>(data, 'accountStatus').accountStatus
        }
        return dispatch(changeInFamily<CardStatus>({name: `${status} ${cardId}`, find}, send))
      },
      (accountStatus) => ({payload: {accountStatus, cardId}}),
    )

const readBalance = async () => {
  const {data} = await apiClient.get<{accountId: string; balance?: string | number}>('cards/balance')
  // A missing balance counts as 0, which is still a Decimal object and so passes the check below.
  // Only a balance that can't be read fails, and the last known one isn't overwritten with a
  // made-up zero.
  const newBalance = readSum(data.balance ?? 0)
  if (!newBalance) throw new RequestFailure('The balance is not a sum')
  return {accountId: data.accountId, newBalance}
}

/** The balance is always the signed-in member's; the id only marks whose request it is. */
export const updateCardBalance =
  (memberId?: string, requestId = freshId()): AppThunk<Promise<Outcome<{newBalance: Decimal}>>> =>
  (dispatch, getState) =>
    track(
      dispatch,
      {
        type: 'CARDS/UPDATE_CARD_BALANCE',
        requestId,
        memberId: memberId ?? getCurrentUserMemberId(getState()),
        errorOf: wholeFailure,
      },
      readBalance,
      asPayload,
    )

/**
 * Texts here; `sendMoney` turns them into exact sums before they reach the store.
 */
type NewBalances = Record<'accountNewBalance' | 'toAccountNewBalance', string>

/** `amount` goes as the screen gives it: a plain decimal, or a typed one with its sign. */
export const sendMoney =
  (
    {amount, toMemberId, customer}: {amount: string; toMemberId: string; customer: Customer},
    onSuccess?: () => void,
    requestId = freshId(),
  ): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const outcome = await track(
      dispatch,
      {type: 'CARDS/SEND_MONEY', requestId},
      async () => {
        const state = getState()
        const sender = getCurrentUserCard(state)
        // Checked before anything is sent, as the success payload needs this card's `accountId` to
        // say whose balance changed.
        if (!sender) throw new Refusal('The sender has no card')
        // The transfer goes by member id, so a recipient whose card isn't known doesn't stop it;
        // the reducer then changes the sender's card alone.
        const toAccountId = getCardByMemberId(state, toMemberId)?.accountId ?? ''
        // Decides both the address and the name of the recipient's field, which have to change
        // together.
        const isNewer = isFeatureFlagSet(getFeatureFlags(state), 'SEND_MONEY_TO_PARENT_FEATURE')
        const send = async () => {
          const body = isNewer ? {toMemberId, amount} : {childMemberId: toMemberId, amount}
          return (
            await apiClient.post<NewBalances>(isNewer ? 'cards/transfer-balance' : 'cards/transfer', body)
          ).data
        }
        // A parent's own history doesn't say which child a transfer went to.
        const shownIn = isCurrentUserParent(state)
          ? ({history: path`/users/${toMemberId}/transactions`, direction: 'in'} as const)
          : ({history: '/transactions', direction: 'out'} as const)
        // Both balances must be readable, or `moveMoney` reloads the family to get them. The
        // transfer counts as done either way: one that was found in the history after a lost
        // answer comes back as an empty object.
        const {accountNewBalance, toAccountNewBalance} = await dispatch(
          moveMoney(
            {type: 'TRANSFER', amount, customer, ...shownIn},
            send,
            (answer) => !!readSum(answer.accountNewBalance) && !!readSum(answer.toAccountNewBalance),
          ),
        )
        return {
          accountNewBalance: readSum(accountNewBalance),
          toAccountNewBalance: readSum(toAccountNewBalance),
          accountId: sender.accountId,
          toAccountId,
        }
      },
      asPayload,
    )
    // Skipped after a failure, which the caller sees in the returned outcome.
    if (outcome.ok) onSuccess?.()
    return outcome
  }

/** Fetches the signed-in member's card data; whoever asks clears them with `clearCardDetails` after use. */
export const getCardDetails =
  ({memberId}: {memberId?: string} = {}, requestId = freshId()): AppThunk<Promise<Outcome<CardDetails>>> =>
  (dispatch, getState) => {
    // Set before the fetch and used after it, so the details are stored under the account that the
    // holder had when they were asked for, even if the member gets another card meanwhile.
    let accountId: string | undefined
    return track(
      dispatch,
      {type: 'CARDS/GET_CARD_DETAILS', requestId, errorOf: (failure) => failure ?? {}},
      async () => {
        const state = getState()
        // The id isn't sent to the server. It only decides under which account the answer is
        // stored.
        const holder = getMemberById(state, memberId ?? getCurrentUserMemberId(state))
        if (!holder) throw new Error('The card’s holder is unknown')
        accountId = getCardByMemberId(state, holder.memberId)?.accountId
        return requireRecord<CardDetails>((await apiClient.get('/cards/details')).data)
      },
      (cardDetails) => ({payload: {accountId, cardDetails}}),
    )
  }

/** Makes the signed-in member's card if there is none, and loads what the family doesn't tell of it. */
export const loadOwnCard =
  ({memberId, userType}: Member): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The card as it was at the start. If it is made just below, this stays undefined, so a
    // child's new card counts as one without last digits and its details are fetched.
    const card = getCardByMemberId(getState(), memberId)
    if (!card) await dispatch(createCard({memberId}))
    await readAtSignIn(() => dispatch(updateCardBalance(memberId)))
    // Only a child's card needs its last digits fetched, and only while they are unknown; for
    // everybody else the balance was the last step.
    if (userType !== UserType.Child || card?.lastFourDigits) return
    await readAtSignIn(async () => {
      // Fetched only for the last digits, which stay when the rest is cleared.
      await dispatch(getCardDetails({memberId}))
      // Looked up again, because `card` above may be from before the card was made.
      const accountId = getCardByMemberId(getState(), memberId)?.accountId
      // The reducer keeps the end of the number when it clears the rest: '4000123412341111' leaves
      // '1111'. Without this step the full number and the security code would stay in the store.
      if (accountId) dispatch(clearCardDetails(accountId))
    })
  }

/** Loads the family, and the own card that the sign-in may have failed to make. */
export const loadFamilyWithOwnCard = (): AppThunk<Promise<Outcome<void>>> => async (dispatch, getState) => {
  // Has to come first: the member and the card below are read from the state that this fills.
  const family = await dispatch(getMembers())
  const member = currentUserState(getState())
  const card = getCurrentUserCard(getState())
  // A child's card is whole only with its last digits; for a parent it is enough that there is
  // one. A child whose card has no digits therefore goes through `loadOwnCard` again, which makes
  // no second card but fetches the details.
  const isWhole = card && (member?.userType !== UserType.Child || card.lastFourDigits)
  // A family that didn't come shows no card either, and a second one would be made.
  if (family.ok && member && !isWhole) await dispatch(loadOwnCard(member))
  // Tells how the reading of the family went, not whether a card was made.
  return family
}

/** Before money is to come to it. */
export const requireOwnCard = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // With a card in the store this sends no request.
  if (!getCurrentUserCard(getState())) await dispatch(loadFamilyWithOwnCard())
}

/** Moves money from an account at the bank into the wallet; ends when the new transaction is there. */
export const addFunds =
  (
    {vqlAccount, amount, customer}: {vqlAccount: VQLAccount; amount: string; customer: Customer},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<LoadedAmounts>>> =>
  async (dispatch, getState) => {
    const outcome = await track(
      dispatch,
      {type: 'CARDS/ADD_FUNDS', requestId},
      async () => {
        await dispatch(requireOwnCard())
        // Fetched outside `send`, so that a failure here ends the request before a deposit has
        // been started.
        const deviceId = await device.getId()
        const send = async () =>
          (await apiClient.post<LoadAmounts>('/cards/fund', {vqlAccount, amount, deviceId})).data
        // An answer without a readable `newBalance` is still a finished deposit; `moveMoney` then
        // reloads the family for the balance.
        const answer = await dispatch(
          moveMoney(
            {type: 'DEPOSIT', amount, customer, history: '/transactions', direction: 'in'},
            send,
            ({newBalance}) => !!readSum(newBalance),
          ),
        )
        return formatAddFundsResponsePayload(answer)
      },
      ({oldBalance, newBalance}) => ({
        payload: {accountId: getCurrentUserCard(getState())?.accountId, oldBalance, newBalance},
      }),
    )
    // Awaited, so that the caller goes on with the fresh list; a failed deposit skips it. What is
    // returned is the deposit's own outcome.
    if (outcome.ok) await dispatch(readNow(getCurrentUsersTransactions, 'money'))
    return outcome
  }

/** The back end locks all of the child's cards and answers with them, digital and physical in one list. */
export const reportUnauthorizedTransactions =
  (
    memberId: string,
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<{cards: CardsMap; physicalCards: PhysicalCardsMap}>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CARDS/REPORT_UNAUTHORIZED_TRANSACTIONS', requestId, memberId, modal, errorOf: wholeFailure},
      () => {
        // A child without a digital card gives an empty list rather than one with a hole, and
        // missing physical cards give an empty list too.
        const read = (state: RootState) => ({
          cards: [getCardByMemberId(state, memberId)].filter((card) => card !== undefined),
          physicalCards: selectPhysicalCardsByMemberId(state, memberId) ?? [],
        })
        /** Locks and reports, and no balance, which may change by itself. */
        const describe = ({cards, physicalCards}: ReturnType<typeof read>) =>
          JSON.stringify([
            cards.map(({status}) => status),
            physicalCards.map((card) => [card.physicalCardStatus, card.physicalCardReplacements?.length]),
          ])
        // That everything is locked proves nothing if it was locked before, so something must also
        // have changed. With one digital card and no physical ones, the text goes from
        // [["ACTIVE"],[]] to [["CANCELLED"],[]]. If all were locked already, a longer list of
        // replacements, say from 0 to 1, shows that the report arrived.
        const find = (later: RootState, before: string) => {
          const {cards, physicalCards} = read(later)
          if (!selectHasAllLockedCard(later, memberId) || describe({cards, physicalCards}) === before)
            return undefined
          // Keyed by id like the result of `send`, so the reducer gets the same shape whether the
          // answer came or was lost.
          return {
            cards: Object.fromEntries(cards.map((card) => [card.accountId, card])),
            physicalCards: Object.fromEntries(physicalCards.map((card) => [card.physicalCardId, card])),
          }
        }
        const send = async () => {
          const body = {childId: memberId}
          const {data: answer} = await apiClient.post('/cards/physical-card/report-unauthorized', body)
          const data = requireList<Answered>(answer)
          // The list doesn't name the kind of a card, so its fields decide: either of two keys
          // marks a digital card, and `physicalCardId` a physical one. An entry with none of the
          // three is left out.
          const digital = data.filter((card) => 'primaryCustomerId' in card || 'balance' in card)
          const physical = data.filter((card) => 'physicalCardId' in card)
          return {cards: toCards(digital), physicalCards: mapById<PhysicalCard>(physical, physicalCardSchema)}
        }
        // `find` gets this text back as `before`. Texts compare by content, whereas lists built
        // anew from the state would differ each time.
        const change = {name: `report ${memberId}`, read: (state: RootState) => describe(read(state)), find}
        return dispatch(changeInFamily(change, send))
      },
      asPayload,
    )

/** Replaces a child's digital card by one with a new number. */
export const requestNewDigitalCard =
  (
    {
      currentCardId,
      memberId,
      customer = nobodyToAsk,
    }: {currentCardId: string; memberId: string; customer?: Customer},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<Card>>> =>
  (dispatch) =>
    track(
      dispatch,
      {
        type: 'CARDS/REQUEST_NEW_DIGITAL_CARD',
        requestId,
        memberId,
        modal,
        errorOf: wholeFailure,
      },
      async () => {
        // Only what tells one card from its replacement; a balance that changes meanwhile mustn't
        // look like a new card. Without a card both fields are undefined.
        const read = (state: RootState) => {
          const {accountId, lastFourDigits} = getCardByMemberId(state, memberId) ?? {}
          return {accountId, lastFourDigits}
        }
        // Another account id settles it at once, and if the card is gone from the state, that
        // gives undefined: not found. Under the same account the digits decide: '1111' then '2222'
        // is a replacement, '1111' twice is not. If either is missing, nothing can be told, and
        // throwing keeps that apart from "not replaced".
        const find = (later: RootState, old: ReturnType<typeof read>) => {
          const now = getCardByMemberId(later, memberId)
          if (now?.accountId !== old.accountId) return now
          if (!now?.lastFourDigits || !old.lastFourDigits) throw new Error('The last digits are missing')
          return now.lastFourDigits === old.lastFourDigits ? undefined : now
        }
        const send = async () => {
          const body = {childMemberId: memberId}
          const {data} = await apiClient.post('/cards/digital-replacement', body)
          // `toCards` gives a map even for one card, so the card is taken out by its own id.
          return toCards(data)[requireRecord<Card>(data, 'accountId').accountId]
        }
        const card = await dispatch(
          changeInFamily(
            {name: `digital replacement ${memberId}`, read, find, customer, doubts: keptOrders},
            send,
          ),
        )
        // Done after `changeInFamily` and not in `send`, so that the member is also linked to a
        // card that only `find` has recognised. The replacement may have another account id than
        // the old card.
        dispatch(setMemberCard({memberId, cardId: card.accountId}))
        return card
      },
      (card) => ({payload: {card, currentCardId}}),
    )
