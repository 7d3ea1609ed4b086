/*
 * Searches, one day length at a time, for a run of transfers and other events after which the
 * application has told the parent something false or has paid twice without a question. Each run
 * gets a fresh world but the one shared store: order picks a fortune, the handler given to connect
 * acts it out, and the end of each step compares what was told with what was done. play returns a
 * summary of the state left behind, and the test goes on only from runs whose summary is new.
 */
import {post} from '../../../sandbox/domains/transactions'
import {PASSWORD} from '../../../sandbox/worlds/makers'
import {makeNamedWorld} from '../../../sandbox/worlds/named'
import {sendMoney} from '../cards/actions'
import {fetchFamilyNews} from '../members/familyNews'
import {fateOf} from '../orders/fate'
import {waiting} from '../orders/lookFor'
import {EarlierOrder} from '../orders/orderMoney'
import {loginUser, logoutUser} from '../session/actions'
import {createAppStore} from '../store'
import {getTransactionsByMemberId} from '../transactions/actions'
import {connect, respond} from './inProcess'

/** What befalls the transfer of another $10 to Noah. */
const ORDERS = {
  answered: {isDone: true},
  refused: {status: 422},
  'lost before the deed': {},
  'lost after it': {isDone: true, losesLine: true},
  'done late': {status: 504, isLate: true},
  'done, then 500': {isDone: true, status: 500},
  'lost, and no list before': {isDone: true, hasNoList: true},
  'without a line': {hasNoLine: true},
} satisfies Record<string, Fortune>

/**
 * These names must be the keys of `others` in play, which looks them up while it runs.
 */
const OTHERS = ['other money', 'a refresh', 'a sign-out'] as const

interface Fortune {
  isDone?: boolean
  /**
   * Carried out at the end of the step, when the sender has already been given an error.
   */
  isLate?: boolean
  /** Without one the connection breaks, unless the transfer is answered. */
  status?: number
  /**
   * Requests after the transfer fail until the order is over, so nothing can be looked up at once.
   */
  losesLine?: boolean
  /**
   * The line is down before the order starts, so the transfer never comes to be done.
   */
  hasNoLine?: boolean
  /**
   * Reads fail only until the transfer arrives, because the handler empties the fortune then.
   */
  hasNoList?: boolean
}

type OrderEvent = keyof typeof ORDERS
type Event = OrderEvent | (typeof OTHERS)[number]
const EVENTS = [...(Object.keys(ORDERS) as OrderEvent[]), ...OTHERS]

/** An event, and what is said if the application asks whether to send it at all. */
interface Step {
  event: Event
  says: 'yes' | 'no'
}

interface Transfer {
  event: OrderEvent
  isDone: boolean
  /** What was read of it; a question counts as having been read. */
  told?: 'sent' | 'not gone' | 'unknown' | 'asked'
}

const LONGEST = 6
/**
 * In cents: 10_00 is 1000, the sum that sendMoney is given as '10'.
 */
const TEN_DOLLARS = 10_00
let families = 0

const {store} = createAppStore()

/** Plays a family's day from its start, and fails where somebody is told wrong or pays unknowingly. */
const play = async (steps: Step[]) => {
  // One store serves all days, so each family needs member ids of its own, such as Noah-1 and then
  // Noah-2.
  families += 1
  const world = makeNamedWorld('family-with-two-kids', {
    limits: {dailyTransfers: 99, monthlyTransfers: 99, childBalance: 9_999_00, parentBalance: 9_999_00},
    parent: {memberId: `claire-${families}`, balance: '900.00'},
    children: ['Noah', 'Maya'].map((firstName) => ({firstName, memberId: `${firstName}-${families}`})),
  })
  const [claire, noah, maya] = ['Claire', 'Noah', 'Maya'].map((name) =>
    world.members.find(({firstName}) => firstName === name)!,
  )
  // A match on member and amount alone would take one of these for the transfer: Noah gains the
  // sum as an allowance, and the parent sends it to the other child.
  const moveOtherMoney = () => {
    post(world, noah, 'ALLOWANCE', TEN_DOLLARS, 'Allowance')
    post(world, noah, 'PURCHASE', -TEN_DOLLARS, 'Toys')
    post(world, claire, 'TRANSFER', -TEN_DOLLARS, 'Sent to Maya')
    post(world, maya, 'TRANSFER', TEN_DOLLARS, 'From Claire')
  }

  const transfers: Transfer[] = []
  let fortune: Fortune = {}
  let isLineDown = false
  let finish = () => {}
  let wasAsked = false

  // Runs as a new transfer arrives, so the last entry is the new one and is left out. An earlier
  // one that was done must have been read of as sent, or asked about, by now.
  const received = () => {
    const unread = transfers
      .slice(0, -1)
      .find(({isDone, told}) => isDone && told !== 'sent' && told !== 'asked')
    if (unread) throw new Error(`paid twice unknowingly: "${unread.event}" was told as ${unread.told}`)
  }
  let fault: unknown
  connect(world, async ({method, path}, answer) => {
    if (isLineDown) throw new Error('No line')
    if (fortune.hasNoList && method === 'GET') return respond(500)
    if (path !== '/cards/transfer-balance') return answer()
    // order adds its entry before it dispatches, so the last one belongs to this request.
    const transfer = transfers.at(-1)!
    const {isDone, isLate, status, losesLine} = fortune
    const perform = async () => {
      const done = await answer()
      expect(done.status).toBe(200)
      transfer.isDone = true
      return done
    }
    try {
      received()
    } catch (failure) {
      // Thrown from here, it would reach the application as a broken connection. It is kept and
      // thrown at the end of the step instead.
      fault = failure
    }
    fortune = {}
    isLineDown = !!losesLine
    // Equal sums that would do for a careless look.
    if (!isDone) moveOtherMoney()
    const done = isDone ? await perform() : undefined
    if (isLate) finish = () => void perform()
    if (transfer.event === 'answered') return done!
    if (status) return respond(status, {message: 'Later'})
    throw new Error('Lost')
  })

  const signIn = async () => {
    const outcome = await store.dispatch(loginUser({username: claire.email, password: PASSWORD}))
    if (!outcome.ok) throw outcome.failure
  }

  const order = async (event: OrderEvent, says: Step['says']) => {
    transfers.push({event, isDone: false})
    fortune = ORDERS[event]
    isLineDown = !!fortune.hasNoLine
    const outcome = await store.dispatch(sendMoney({amount: '10', toMemberId: noah.memberId}))
    isLineDown = false
    fortune = {}
    const transfer = transfers.at(-1)!
    if (outcome.ok) transfer.told = 'sent'
    else if (outcome.failure instanceof EarlierOrder) {
      wasAsked = true
      const {found} = outcome.failure
      // The question came in place of the sending, so this entry stands for no transfer. After a
      // yes, the call below adds its own.
      transfers.pop()
      const earlier = transfers.findLast(({told}) => told === 'unknown')
      if (!earlier) throw new Error('asked about nothing')
      // One that was only asked about may still turn out to be done, and received lets that pass.
      earlier.told = found ? 'sent' : 'asked'
      outcome.failure.settle()
      if (says === 'yes') await order(event, says)
    } else transfer.told = fateOf(outcome.failure) === 'unknown' ? 'unknown' : 'not gone'
  }

  const others = {
    'other money': async () => moveOtherMoney(),
    'a refresh': async () => {
      await store.dispatch(fetchFamilyNews())
      await store.dispatch(getTransactionsByMemberId(noah.memberId))
    },
    'a sign-out': async () => {
      await store.dispatch(logoutUser(false))
      await signIn()
    },
  }

  await signIn()
  for (const {event, says} of steps) {
    wasAsked = false
    await (event in others ? others[event as keyof typeof others]() : order(event as OrderEvent, says))
    // A late transfer goes through here, after it was told and before the counts. It isn't
    // awaited, so the turn given below lets it mark its entry.
    finish()
    finish = () => {}
    await new Promise(setImmediate)
    if (fault) throw fault
    const sent = transfers.filter(({told}) => told === 'sent').length
    const done = transfers.filter(({isDone}) => isDone).length
    if (sent > done) throw new Error(`told that ${sent} went, and ${done} did`)
    const denied = transfers.find(({told, isDone}) => told === 'not gone' && isDone)
    if (denied) throw new Error(`"${denied.event}" went, though told otherwise`)
  }
  const known = store.getState().members[noah.memberId].transactions?.length
  // A list read before the last change can lead to a different next step than a fresh one, so it
  // is part of the state.
  const isFresh = known === world.transactions.filter(({memberId}) => memberId === noah.memberId).length
  /** Days that have left the same behind go on alike. What the application holds may be old. */
  const leaves = [
    transfers.findLast(({told}) => told === 'unknown')?.event,
    transfers.some(({told}) => told === 'sent'),
    transfers.some(({told}) => told === 'asked'),
    isFresh,
  ]
  await store.dispatch(logoutUser(false))
  return {wasAsked, leaves: JSON.stringify(leaves)}
}

test('nobody is told that money went which did not, nor pays twice unknowingly', async () => {
  waiting.pause = async () => undefined
  jest.spyOn(console, 'log').mockImplementation()
  // Shared by all lengths, so a state first left by a short day isn't explored again after a
  // longer one.
  const seen = new Set<string>()
  let days: Step[][] = [[]]
  for (let length = 1; length <= LONGEST; length += 1) {
    const next: Step[][] = []
    const go = async (steps: Step[]) => {
      const {wasAsked, leaves} = await play(steps).catch((failure: Error) => {
        throw new Error(
          `${steps.map(({event, says}) => `${event} (${says})`).join(', ')}: ${failure.message}`,
        )
      })
      if (!seen.has(leaves)) next.push(steps)
      seen.add(leaves)
      return wasAsked
    }
    // The first round plays the 11 events from an empty day, and later rounds put them after each
    // day that was kept. The 'no' is played only if the last event raised a question, as the
    // answer changes nothing otherwise.
    for (const day of days)
      for (const event of EVENTS)
        if (await go([...day, {event, says: 'yes'}])) await go([...day, {event, says: 'no'}])
    days = next
  }
}, 300_000)
