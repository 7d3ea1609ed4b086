import type {Address} from '../domains/addresses'
import type {Allowance} from '../domains/allowances'
import type {BankSignIn} from '../domains/bankSignIn'
import type {Card} from '../domains/cards'
import {makeConfig, type ServerConfig} from '../domains/config'
import {defaultBankAccounts, type BankAccount} from '../domains/funding'
import type {LessonAnswer} from '../domains/lessons'
import {defaultLimits, type Limits} from '../domains/limits'
import type {Mail} from '../domains/mail'
import type {Member} from '../domains/members'
import type {MoneyRequest, Recipient, SavedMoneyRequest} from '../domains/moneyRequests'
import type {Notification} from '../domains/notifications'
import type {Passcode} from '../domains/passcodes'
import type {Recovery} from '../domains/passwords'
import type {PayDayResult} from '../domains/payDay'
import type {PhysicalCard} from '../domains/physicalCards'
import type {BiometricKey, Session} from '../domains/sessions'
import {defaultPricings, type Pricing, type Referral} from '../domains/subscriptions'
import type {TaskPayout, TaskTemplate} from '../domains/tasks'
import type {Reaction, Transaction} from '../domains/transactions'
import type {ChatMessage} from '../tracker/chat'
import type {Issue} from '../tracker/issues'
import {dayOf, type Day} from './days'
import type {LoggedRequest, NextAnswer} from './traffic'

/** A small world of its own: what one call changes, the next one shows. */
export class World {
  /** Milliseconds by which this world's clock differs from the machine's. */
  clockOffset = 0
  timeZone = Intl.DateTimeFormat().resolvedOptions().timeZone
  config: ServerConfig = makeConfig()
  limits: Limits = {...defaultLimits}
  /** Build settings of this world's pages. */
  settings: Record<string, string> = {}
  /** Its pages hear of news, as phones do. */
  hasPushes = false
  /** Grows with each notification and with whatever the application has had done. */
  news = 0

  members: Member[] = []
  addresses: Address[] = []
  sessions: Session[] = []
  biometricKeys: BiometricKey[] = []
  passcodes: Passcode[] = []
  /** Tickets of those who have signed up and not signed in. */
  newcomers = new Map<string, string>()
  recoveries: Recovery[] = []
  outbox: Mail[] = []
  notifications: Notification[] = []

  cards: Card[] = []
  physicalCards: PhysicalCard[] = []
  transactions: Transaction[] = []
  reactions: Reaction[] = []

  bankAccounts: BankAccount[] = defaultBankAccounts()
  bankSignIns: BankSignIn[] = []
  recipients: Recipient[] = []
  moneyRequests: MoneyRequest[] = []
  savedMoneyRequests: SavedMoneyRequest[] = []

  allowances: Allowance[] = []
  taskTemplates: TaskTemplate[] = []
  taskPayouts: TaskPayout[] = []
  payDayResults: PayDayResult[] = []
  /** The newest pay day that was settled. */
  settledPayDay: Day = ''

  pricings: Pricing[] = defaultPricings
  referrals: Referral[] = []
  lessonAnswers: LessonAnswer[] = []
  pictures = new Map<string, Buffer>()
  uploads = new Map<string, string>()

  /** What testers have reported. */
  issues: Issue[] = []
  chatMessages: ChatMessage[] = []

  requests: LoggedRequest[] = []
  nextAnswers: NextAnswer[] = []

  private lastId = 0

  now(): Date {
    return new Date(Date.now() + this.clockOffset)
  }

  setClock(time: number) {
    this.clockOffset = time - Date.now()
  }

  timestamp(): string {
    return this.now().toISOString()
  }

  today(): Day {
    return dayOf(this.now(), this.timeZone)
  }

  /** Never a number alone: records are kept in maps, which sort such keys. */
  newId(kind: string): string {
    this.lastId += 1
    return `${kind}-${this.lastId}`
  }
}
