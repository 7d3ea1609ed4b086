import type {Address} from '../domains/addresses'
import type {ServerConfig} from '../domains/config'
import type {Mail} from '../domains/mail'
import type {Member} from '../domains/members'
import type {BiometricKey, Session} from '../domains/sessions'
import {dayOf, type Day} from './days'

/** A small world of its own: what one call changes, the next one shows. */
export class World {
  /** Milliseconds by which this world's clock differs from the machine's. */
  clockOffset = 0
  /** Build settings of this world's pages. */
  settings: Record<string, string> = {}
  members: Member[] = []
  addresses: Address[] = []
  sessions: Session[] = []
  biometricKeys: BiometricKey[] = []
  outbox: Mail[] = []
  private lastId = 0

  constructor(
    readonly name: string,
    public config: ServerConfig,
    readonly timeZone = Intl.DateTimeFormat().resolvedOptions().timeZone,
  ) {}

  now(): Date {
    return new Date(Date.now() + this.clockOffset)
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
