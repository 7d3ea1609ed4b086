import type {ServerConfig} from '../domains/config'
import type {Limits} from '../domains/limits'
import type {Member} from '../domains/members'
import type {PhysicalCard} from '../domains/physicalCards'
import type {Pricing} from '../domains/subscriptions'

/** What a person brings along. Everything has a default; `null` leaves a thing out. */
interface PersonRecipe extends Partial<Omit<Member, 'userType' | 'familyId'>> {
  /** Dollars in the wallet. */
  balance?: string
  /** No card at all before the first sign-in. */
  hasCard?: boolean
}

export type ParentRecipe = PersonRecipe

export interface TaskRecipe {
  name: string
  details?: string
  category?: string
  payoutAmount?: string
  /** 0 is Saturday, 6 Friday; without days the task is due once, today. */
  days?: number[]
  /** Days of this week on which it was done. */
  doneOn?: number[]
}

export interface ChildRecipe extends PersonRecipe {
  age?: number
  allowance?: string
  isCardLocked?: boolean
  physicalCard?: Partial<Pick<PhysicalCard, 'physicalCardStatus' | 'pinCode' | 'physicalCardReplacements'>>
  tasks?: TaskRecipe[]
  /** How many trivias it has finished. */
  trivias?: number
}

/** Everything from which a world is made. All of it is plain data, so that it can be sent as JSON. */
export interface WorldRecipe {
  /** The moment at which the world's clock starts; now, when it isn't given. */
  now?: string
  timeZone?: string
  /** False switches every feature off. */
  features?: boolean
  flags?: ServerConfig['FEATURE_FLAGS']
  config?: Partial<ServerConfig>
  limits?: Partial<Limits>
  pricings?: Pricing[]
  /** Build settings of the pages. */
  settings?: Record<string, string>
  /** Pages hear of news, as phones do: for a journey of several people. */
  hasPushes?: boolean
  parent?: ParentRecipe
  children?: ChildRecipe[]
  /** Weeks of family life before today. */
  hasHistory?: boolean
}
