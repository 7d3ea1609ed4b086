/*
 * Describes the actions the store accepts, as types alone. Two tables hold names and contents:
 * `Calls` for requests to the back end and `Changes` for the rest. Mapped types turn each entry of
 * `Calls` into three actions, join these with `Changes` in `ActionFields`, and derive
 * `ActionType`, `ActionOf` and the union `StoreAction` from the result. A new call or change
 * therefore needs only its entry in one table, after which a `switch` on `type` narrows to the
 * right fields, as in the analytics middleware.
 */
import type Decimal from 'decimal.js'
import type {ScreenReport} from '@/core/tracking/screenReport'
import type {Address, AddressesMap} from './addresses/types'
import type {AppConfig} from './appConfig/types'
import type {Card, CardDetails, CardsMap, CardStatus} from './cards/types'
import type {Allowance, PayoutChildResult, TaskInstance, TaskPayout, TaskTemplate} from './earn/types'
import type {InteracLoadRequest, InteracLoadRequestTemplate, InteracRecipient} from './interac/types'
import type {CurrentUser, Member, MembersMap, UserType} from './members/types'
import type {PhysicalCardsMap} from './physicalCards/types'
import type {PlayData} from './play/types'
import type {ReferralStatus} from './referrals/slice'
import type {RequestAction} from './requests/types'
import type {StorageData, StorageState, StorageType} from './storage/types'
import type {Pricing, Subscription} from './subscription/types'
import type {ReactionsMap, TransactionsMap, UpcomingPayment} from './transactions/types'
import type {WithdrawalLimit} from './withdrawFunds/slice'

/**
 * Rules out a payload while still letting the field be read. With `{}` instead, an action with a
 * payload would pass wherever excess properties aren't checked. As the field is optional, a change
 * of this kind also stays out of `PayloadChange`.
 */
type Nothing = {payload?: undefined}
/**
 * The items lie one level down, under `payload.data`, whereas `CARDS/GET_CARDS` has its map as the
 * payload itself. A reducer must unwrap the one and not the other.
 */
type Listed<Item> = {payload: {data: Record<string, Item>}}

/**
 * The calls to the back end, and what the success of each carries. Their actions have these names followed by
 * "_START", "_SUCCESS" and "_ERROR".
 */
export interface Calls {
  'ADDRESSES/CONFIRM_ADDRESS': {payload: {address: Address}}
  'ADDRESSES/UPDATE_ADDRESS': {payload: {address: Address}}
  'ALLOWANCES/DELETE_CHILD_ALLOWANCE': {allowanceId: string}
  'ALLOWANCES/GET_CHILD_ALLOWANCE': {payload: Record<string, Allowance>}
  'ALLOWANCES/SET_CHILD_ALLOWANCE': Nothing
  'APP_CONFIG/GET_CONFIG': {payload: {data: Partial<AppConfig>}}
  'CARDS/ADD_FUNDS': {payload: {accountId?: string; oldBalance?: Decimal; newBalance?: Decimal}}
  'CARDS/CREATE_CARD': {payload: CardsMap}
  'CARDS/GET_CARDS': {payload: CardsMap}
  'CARDS/GET_CARD_DETAILS': {payload: {accountId?: string; cardDetails: CardDetails}}
  'CARDS/REPORT_UNAUTHORIZED_TRANSACTIONS': {payload: {cards: CardsMap; physicalCards: PhysicalCardsMap}}
  'CARDS/REQUEST_NEW_DIGITAL_CARD': {payload: {card: Card; currentCardId: string}}
  'CARDS/SEND_MONEY': {
    /**
     * Carries both sides of the transfer, so that a single action can update two balances. Only
     * the account ids are required; a reducer has to cope with either balance missing.
     */
    payload: {
      accountId: string
      /**
       * A `Decimal` keeps decimal fractions exact: 0.1 plus 0.2 gives 0.3, where plain numbers
       * give 0.30000000000000004.
       */
      accountNewBalance?: Decimal
      /** Empty when the sender can't see the receiver's card. */
      toAccountId: string
      /**
       * Absent means that the new balance isn't known, which differs from zero. A `Decimal` of 0
       * is an object and so counts as true, which lets a plain truth test tell the two apart.
       */
      toAccountNewBalance?: Decimal
    }
  }
  'CARDS/UPDATE_CARD_BALANCE': {payload: {accountId: string; newBalance: Decimal}}
  'CARDS/UPDATE_CARD_STATUS': {payload: {cardId: string; accountStatus: CardStatus}}
  'CHILDREN/ACCEPT_CHILD_INVITE': Nothing
  'CHILDREN/CANCEL_CHILD_INVITE': {payload: {memberId: string}}
  'CHILDREN/EDIT_CHILD_INVITE': {payload: MembersMap}
  'CHILDREN/GET_CHILD_TRIVIA_ANSWERS': {memberId: string; cmsAnswerIds: string[]}
  'CHILDREN/POST_CHILD_INVITE': {payload: {childMember: Member}}
  'CHILDREN/RESEND_CHILD_INVITE': {payload: {memberId: string}}
  'CHILDREN/SAVE_CHILD_TRIVIA_ANSWERS': {memberId: string; cmsAnswerIds: string[]}
  'CURRENT_USER/CHANGE_PASSWORD': Nothing
  'CURRENT_USER/CREATE_BIOMETRIC_KEY': {payload: unknown}
  'CURRENT_USER/FORGOT_PASSWORD': Nothing
  'CURRENT_USER/LOGIN_USER': {
    /**
     * `Partial` makes the whole user optional, and the intersection makes `memberId` and
     * `userType` required again. The analytics middleware reads these two to report who has logged
     * in, so they can't become optional here without a change there.
     */
    payload: Pick<CurrentUser, 'memberId'> & Partial<CurrentUser> & {userType: UserType}
  }
  'CURRENT_USER/RESET_PASSWORD': Nothing
  /**
   * A name without a group before it. The suffixes work the same way and give
   * `GET_PLAY_DATA_START`, `GET_PLAY_DATA_SUCCESS` and `GET_PLAY_DATA_ERROR`.
   */
  GET_PLAY_DATA: {payload: PlayData}
  'INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST': Listed<InteracLoadRequest>
  'INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST': {payload: {requestId: string}}
  'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS': Listed<InteracLoadRequest>
  'INTERAC_LOAD_REQUEST_TEMPLATES/DELETE_INTERAC_LOAD_REQUEST_TEMPLATE': {payload: {templateId: string}}
  'INTERAC_LOAD_REQUEST_TEMPLATES/GET_INTERAC_LOAD_REQUEST_TEMPLATES': Listed<InteracLoadRequestTemplate>
  'INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT': Listed<InteracRecipient>
  'INTERAC_RECIPIENTS/DELETE_INTERAC_RECIPIENT': {payload: {recipientId: string}}
  'INTERAC_RECIPIENTS/GET_INTERAC_RECIPIENTS': Listed<InteracRecipient>
  'MEMBERS/GET_MEMBERS': {payload: MembersMap}
  'MEMBERS/UPDATE_PROFILE': {payload?: Member}
  'PARENT/CREATE_PARENT_USER': Nothing
  'PARENT/ONBOARD_PARENT': Nothing
  'PAYOUT_CHILD_RESULTS/GET_PAYOUT_CHILD_RESULTS_FOR_PREVIOUS_PAYOUT_DATE': {
    payload: {payoutChildResults: Record<string, PayoutChildResult>}
  }
  'PHYSICAL_CARDS/ACTIVATE_CARD': {memberId: string; payload: {physicalCard: PhysicalCardsMap}}
  'PHYSICAL_CARDS/ORDER_PHYSICAL_CARD': {payload: {physicalCard: PhysicalCardsMap; memberId: string}}
  'PHYSICAL_CARDS/REPORT_LOST_OR_STOLEN_MISSING_DATE': {payload: PhysicalCardsMap}
  'PHYSICAL_CARDS/REQUEST_NEW_PHYSICAL_CARD': {memberId: string; payload: PhysicalCardsMap}
  'PHYSICAL_CARDS/UPDATE_CARD_STATUS': {payload: {physicalCardId: string; accountStatus: CardStatus}}
  'PRICING/GET_ACTIVE_PRICINGS': {payload: {data: Pricing[]}}
  'REACTIONS/DELETE_REACTION': {payload: {transactionId: string; reactionId: string}}
  'REACTIONS/SET_REACTION': {payload: {reactions: ReactionsMap}}
  'REFERRALS/GET_REFERRALS': {payload: {data: ReferralStatus}}
  'SUBSCRIPTIONS/GET_SUBSCRIPTIONS': {payload: {data: Subscription[]}}
  'TASK_INSTANCES/UPDATE_TASK_INSTANCE': {payload: TaskInstance}
  'TASK_PAYOUTS/GET_CHILD_ACTIVE_TASK_PAYOUTS': {payload: {taskPayouts: Record<string, TaskPayout>}}
  'TRANSACTIONS/GET_CURRENT_USERS_TRANSACTIONS': {transactions: TransactionsMap}
  'TRANSACTIONS/GET_TRANSACTIONS': {transactions: TransactionsMap}
  'UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS': {upcomingPayments: UpcomingPayment[]}
  /**
   * The success itself is the whole answer; there is no field to read from it beyond the request's
   * ids.
   */
  VALIDATE_CHILD_INVITE_CODE: Nothing
  'WITHDRAW/REQUEST_WITHDRAWAL_LIMITS': {withdrawalLimit: WithdrawalLimit}
  /** It opens money: never put it under `payload`, which error reports see. */
  'WITHDRAW_FUNDS/REQUEST_SECURITY_ANSWER': {securityAnswer: string}
  'WITHDRAW_FUNDS/REQUEST_WITHDRAWAL': Nothing
}

/** All other actions, and what each carries. */
export interface Changes {
  'ADDRESSES/SET_ADDRESSES': {payload: AddressesMap}
  'ALLOWANCES/ADD_CHILD_ALLOWANCE': {payload: Record<string, Allowance>}
  'APP_CONFIG/TOGGLE_CONTENTFUL_ENVIRONMENT': Nothing
  'CARDS/CLEAR_CARD_DETAILS': {payload: {accountId: string}}
  'CARDS/SET_CARDS': {payload: CardsMap}
  'CARDS/SET_CARD_BALANCE': {payload: {accountId: string; newBalance: Decimal}}
  'CHILDREN/ADD_TASK_PAYOUT_ID': {payload: {childMemberId: string; taskPayoutId: string}}
  'CHILDREN/DELETE_CHILD_TASK_PAYOUTS_IDS': {payload: {childMemberId: string; taskPayoutIds: string[]}}
  'CHILDREN/SET_CHILD_ALLOWANCE_ID': {memberId: string; allowanceId?: string}
  'CHILDREN/SET_CHILD_PAYOUT_CHILD_RESULT_IDS': {payload: {memberId: string; payoutChildResultIds: string[]}}
  'CHILDREN/SET_CHILD_TASK_PAYOUT_IDS': {payload: {memberId: string; taskPayoutIds: string[]}}
  'CHILDREN/SET_PHYSICAL_CARDS_ID': {memberId: string; physicalCardId: string}
  'CURRENT_USER/CLEAR_CURRENT_USER_STATE': Nothing
  'CURRENT_USER/LOGOUT_USER_ERROR': {error: unknown}
  'MEMBERS/CLEAR_MEMBERS_STATE': Nothing
  'MEMBERS/SET_MEMBERS': {payload: MembersMap}
  'MEMBERS/SET_MEMBERS_ADDRESSES': {payload: {memberId: string; addresses: string[]}}
  'MEMBERS/SET_MEMBER_CARD': {payload: {memberId: string; cardId: string}}
  'MEMBERS/SET_MEMBER_TRANSACTION_IDS': {payload: {memberId: string; transactionIds: string[]}}
  /**
   * Tied to the tracking module's type, so a change to the report's payload reaches this action
   * without a second edit. Only the payload is taken, because `ActionOf` adds the type from the
   * key.
   */
  NAVIGATION_SCREEN_CHANGED: Pick<ScreenReport, 'payload'>
  'PARENT/APPLY_REFERRAL_PROMOCODE_SUCCESS': Nothing
  'PHYSICAL_CARDS/SET_PHYSICAL_CARDS': {payload: PhysicalCardsMap}
  'REACTIONS/SET_REACTIONS': {payload: {reactions: ReactionsMap}}
  /** The new parent's id. */
  'REFERRALS/APPLY_PROMO_CODE_TERMS_SUCCESS': {payload?: string}
  'REQUESTS/CLEAR_ERROR': {requestId?: string}
  'ROOT/LOGOUT': Nothing
  'STORAGE/DELETE_ITEM': {payload: {key: StorageType}}
  'STORAGE/RESET_BIO_AUTH': Nothing
  'STORAGE/SET_ITEM': {payload: {key: StorageType; value: StorageData[StorageType]}}
  'TASK_INSTANCES/DELETE_TASK_INSTANCES_IDS': {payload: {taskInstanceIds: string[]}}
  'TASK_INSTANCES/SET_TASK_INSTANCES': {payload: {taskInstances: Record<string, TaskInstance>}}
  'TASK_PAYOUTS/ADD_CREATED_TASK_PAYOUT': {payload: {taskPayouts: Record<string, TaskPayout>}}
  'TASK_PAYOUTS/DELETE_ACTIVE_TASK_PAYOUTS_IDS': {payload: {taskPayoutIds: string[]}}
  'TASK_PAYOUTS/SET_TASK_PAYOUTS': {payload: {taskPayouts: Record<string, TaskPayout>}}
  'TASK_TEMPLATES/DELETE_TASK_TEMPLATES': {payload: {taskTemplateId: string}}
  'TASK_TEMPLATES/SET_TASK_TEMPLATES': {payload: {taskTemplates: Record<string, TaskTemplate>}}
  'TRANSACTIONS/DELETE_TRANSACTION_REACTION_ID': {payload: {transactionId: string; reactionId: string}}
  'TRANSACTIONS/SET_TRANSACTION_REACTION_ID': {payload: {transactionId: string; reactionId: string}}
  'persist/REHYDRATE': {payload: StorageState}
}

/**
 * Names without a suffix. `CARDS/SEND_MONEY` is a call name but not an `ActionType`, since only
 * its three suffixed forms are actions.
 */
export type CallName = keyof Calls
/** Those that `setter` can create. */
export type PayloadChange = {
  /**
   * Maps each change to its own name if it requires a payload and to `never` if not; the index
   * after the braces then gathers the values into a union, from which `never` vanishes.
   * `CARDS/SET_CARDS` stays. `REFERRALS/APPLY_PROMO_CODE_TERMS_SUCCESS` drops out because its
   * payload is optional, and `CHILDREN/SET_PHYSICAL_CARDS_ID` because it has none.
   */
  [Type in keyof Changes]: Changes[Type] extends {payload: unknown} ? Type : never
}[keyof Changes]

/** By these the store finds the request that an action belongs to. */
type RequestIds = Pick<RequestAction, 'requestId' | 'memberId' | 'taskInstanceId'>

/** What each action carries beside its type. */
type ActionFields = Changes & {[Name in CallName as `${Name}_START`]: RequestIds} & {
  /**
   * The key is built from the call's name, and the intersection adds the request's ids to the
   * call's own fields: `CARDS/ADD_FUNDS` yields `CARDS/ADD_FUNDS_SUCCESS` with its payload and the
   * ids. Where both sides name `memberId`, as in `PHYSICAL_CARDS/ACTIVATE_CARD`, the field has to
   * satisfy both. The start has the ids alone, and the error has `error` and `modal` in place of
   * the success fields.
   */
  [Name in CallName as `${Name}_SUCCESS`]: RequestIds & Calls[Name]
} & {[Name in CallName as `${Name}_ERROR`]: RequestIds & Pick<RequestAction, 'error' | 'modal'>}

/**
 * Covers the changes as written and the calls with their suffixes, so a misspelt name fails when
 * the code is type-checked.
 */
export type ActionType = keyof ActionFields
/**
 * Meant for one name at a time. Given a union of names, it would let the type of one action go
 * with the fields of another, which is why `StoreAction` maps over the names and joins the
 * results.
 */
export type ActionOf<Type extends ActionType> = {type: Type} & ActionFields[Type]
/** Whatever the store may be told. */
export type StoreAction = {[Type in ActionType]: ActionOf<Type>}[ActionType]
