/*
 * Plays runs of events for each kind of order through the order hook on a rendered page, and fails
 * on one that leaves somebody wrongly told or makes a second order without a question. A kind
 * supplies the request's path and the thunk; play sets a fortune, runs the page's order, lets the
 * handler given to connect act the fortune out, and compares what was told with what the world
 * did. Store and page can be ended and replaced within a day, so the record of orders is kept
 * outside them. Runs grow by one event a round, only from those that left a state not seen before.
 */
import type {PropsWithChildren} from 'react'
import {act, renderHook} from '@testing-library/react-native'
import {moneyOrdered, type Ordered} from '@/components/orders/orderWords'
import {useOrder} from '@/components/orders/useOrder'
import {ModalContext, type ModalSlot} from '@/overlays/modal-slot/ModalContext'
import {appState} from '@/platform/appState'
import {addFunds, requestNewDigitalCard, sendMoney} from '../cards/actions'
import {createTaskTemplate} from '../earn/taskActions'
import {createInteracLoadRequest} from '../interac/actions'
import {postChildInvite} from '../invitations/actions'
import {fetchFamilyNews} from '../members/familyNews'
import type {Customer} from '../orders/changeOnce'
import {memory} from '../orders/doubts'
import {unknownEndOf} from '../orders/fate'
import {waiting} from '../orders/lookFor'
import {orderPhysicalCard, requestNewPhysicalCard} from '../physicalCards/actions'
import type {Outcome} from '../requests/serverAction'
import {loginUser, logoutUser} from '../session/actions'
import {createAppStore} from '../store'
import {storeWrapper} from '../testing/renderWithStore'
import type {AppThunk} from '../types'
import {requestWithdrawal} from '../withdrawFunds/actions'
import {post} from '../../../sandbox/domains/transactions'
import {PASSWORD} from '../../../sandbox/worlds/makers'
import {makeNamedWorld} from '../../../sandbox/worlds/named'
import type {World} from '../../../sandbox/worlds/World'
import {areOrdersKept, forgetOrders} from './family'
import {connect, respond} from './inProcess'
import {account, task} from './fixtures'

/** What befalls an order of another $10. */
const ORDERS = {
  answered: {isDone: true},
  refused: {status: 422},
  'repeated by the browser, and refused then': {isDone: true, status: 422},
  'lost before the deed': {},
  'lost before it, while somebody pays what they were asked for': {isPaidFor: true},
  'lost after it': {isDone: true, losesLine: true},
  'done late': {status: 504, isLate: true},
  'done after the next event': {status: 504, isLate: true, isVeryLate: true},
  'done, then 500': {isDone: true, status: 500},
  'done late after a 500': {status: 500, isLate: true},
  'lost, and no list before': {isDone: true, hasNoList: true},
  'without a line': {hasNoLine: true},
  'answered, with the phone put away until it signs out': {isDone: true, isPutAway: true},
  'done, with the application ended before the answer': {isDone: true, endsApplication: true},
  'not done, with the application ended before the answer': {endsApplication: true},
  'answered, with the application ended while it reads on': {isDone: true, endsWhileReading: true},
} satisfies Record<string, Fortune>

/**
 * A sign-out goes through the running store, while a new start replaces store and page and empties
 * memory as well.
 */
const OTHERS = ['other money', 'a refresh', 'a sign-out', 'a new start'] as const

interface Fortune {
  isDone?: boolean
  /**
   * Carried out at the end of the step, after the answer has been read.
   */
  isLate?: boolean
  /**
   * Puts the late deed off to the end of the next step, so one more event meets an order still
   * undecided. It has an effect only along with isLate.
   */
  isVeryLate?: boolean
  /** Without one the connection breaks, unless the order is answered. */
  status?: number
  losesLine?: boolean
  hasNoLine?: boolean
  hasNoList?: boolean
  /**
   * The application counts as in the background from the moment the request arrives until order
   * brings it back, just before the sign-out.
   */
  isPutAway?: boolean
  /**
   * The answer is held back until the day is over, and a new start follows in the meantime.
   */
  endsApplication?: boolean
  /** An equal sum comes before its request is known as paid. */
  isPaidFor?: boolean
  /** For what waits for more than the order's own answer. */
  endsWhileReading?: boolean
}

type OrderEvent = keyof typeof ORDERS
type Event = OrderEvent | (typeof OTHERS)[number]
const EVENTS = [...(Object.keys(ORDERS) as OrderEvent[]), ...OTHERS]

/** An event, and what is said if the application asks whether to send it at all. */
interface Step {
  event: Event
  says: 'yes' | 'no'
}

/**
 * An entry is added before its order runs and taken out again if the person says no. Without a
 * told it counts as open, just as with 'unknown'.
 */
interface Sent {
  event: OrderEvent
  isDone: boolean
  /** What was read of it last. */
  told?: 'done' | 'not done' | 'unknown'
  /** Another one was sent knowingly, while nobody knew the end of this one. */
  isOutdated?: boolean
  /** The one whose end nobody knew when this one was sent. */
  doubtful?: Sent
}

interface Kind {
  kind: string
  ordered: Ordered
  /** The most events of a day. Others than transfers differ only in the list that shows them. */
  longest: number
  /** What a new start forgets: its name holds people's words. */
  isForgotten?: boolean
  /**
   * Used with match, which turns a string into a pattern, so '/cards/fund' fits anywhere in a
   * path. The anchors in the pattern for a new card keep the longer path of a replacement from
   * counting as one.
   */
  path: string | RegExp
  /**
   * Takes the world first and the hook's customer second, so ids and cards are looked up in the
   * world of the day being played.
   */
  send: (world: World) => (customer: Customer) => AppThunk<Promise<Outcome<unknown>>>
}

const idOf = ({members}: World, name: string) =>
  members.find(({firstName}) => firstName === name)?.memberId ?? ''

const cardOrdered = {
  what: 'card',
  isDone: 'has been ordered',
  another: 'Order another one?',
  place: 'Card Controls',
}

const KINDS: Kind[] = [
  {
    kind: 'transfer',
    ordered: moneyOrdered('transfer', '10'),
    longest: 6,
    path: '/cards/transfer-balance',
    send: (world) => (customer) => sendMoney({amount: '10', toMemberId: idOf(world, 'Noah'), customer}),
  },
  {
    kind: 'withdrawal',
    ordered: moneyOrdered('withdrawal', '10'),
    longest: 2,
    path: '/interac/withdrawals',
    send: () => (customer) =>
      requestWithdrawal({userEmail: 'c@zunto.example', withdrawalAmount: '$10', customer}),
  },
  {
    kind: 'request',
    ordered: moneyOrdered('request', '10'),
    longest: 2,
    path: '/interac/requests',
    send: () => (customer) =>
      createInteracLoadRequest(
        {recipientId: 'ann', amount: '10', notificationType: 'EMAIL', saveTemplate: false},
        customer,
      ),
  },
  {
    kind: 'deposit',
    ordered: moneyOrdered('funds', '10'),
    longest: 2,
    path: '/cards/fund',
    send: () => (customer) => addFunds({vqlAccount: account, amount: '10', customer}),
  },
  {
    kind: 'task',
    ordered: {what: 'task', isDone: 'has been created', another: 'Create another one?', place: 'Earn'},
    longest: 2,
    isForgotten: true,
    path: /task-templates$/,
    send: (world) => (customer) =>
      createTaskTemplate({childMemberId: idOf(world, 'Noah'), body: task, customer}),
  },
  {
    kind: 'card',
    ordered: cardOrdered,
    longest: 2,
    path: /^.cards.physical-card$/,
    send: (world) => (customer) => orderPhysicalCard({childId: idOf(world, 'Noah'), customer}),
  },
  {
    kind: 'replacement',
    ordered: cardOrdered,
    longest: 2,
    path: /physical-card.*status$/,
    // Only this child starts with a physical card. The other one has none yet, and the kind above
    // orders one for him.
    send: (world) => (customer) => {
      const memberId = idOf(world, 'Maya')
      const {physicalCardId} = world.physicalCards.find((card) => card.memberId === memberId)!
      const replacement = {physicalCardId, replacementReason: 'DAMAGED', reissue: true, customer} as const
      return requestNewPhysicalCard(memberId, replacement)
    },
  },
  {
    kind: 'digital card',
    ordered: cardOrdered,
    longest: 2,
    path: '/cards/digital-replacement',
    // The current card is looked up at each order, so a second one in the same day names the card
    // that the world lists by then.
    send: (world) => (customer) => {
      const memberId = idOf(world, 'Noah')
      const currentCardId = world.cards.find((card) => card.memberId === memberId)!.accountId
      return requestNewDigitalCard({memberId, currentCardId, customer})
    },
  },
  {
    kind: 'invitation',
    ordered: {what: 'invitation', isDone: 'has been sent', another: 'Send another one?', place: 'Home'},
    // A second one is refused.
    longest: 1,
    isForgotten: true,
    path: '/users/child',
    send: () => (customer) =>
      postChildInvite(
        {
          firstName: 'Zoe',
          lastName: 'Roy',
          nickName: '',
          dateOfBirth: '2015-05-05',
          email: 'zoe@zunto.example',
        },
        customer,
      ),
  },
]

/**
 * In cents: 10_00 is 1000, which the orders write as '10' or '$10'.
 */
const TEN_DOLLARS = 10_00
let families = 0

const makeFamily = () => {
  families += 1
  // The limits lie far above what a day can use up, so that a refusal comes from a fortune. One
  // from the world itself is reported as a fault by perform.
  const world = makeNamedWorld('family-with-two-kids', {
    limits: {
      ...{dailyTransfers: 99, monthlyTransfers: 99, childBalance: 9_999_00, parentBalance: 9_999_00},
      ...{dailyWithdrawals: 99, monthlyWithdrawals: 99, pendingMoneyRequests: 99},
      ...{dailyLoads: 99, monthlyLoads: 99, dailyLoaded: 9_999_00, monthlyLoaded: 9_999_00},
    },
    parent: {memberId: `claire-${families}`, balance: '900.00'},
    children: [
      {firstName: 'Noah', memberId: `Noah-${families}`},
      {firstName: 'Maya', memberId: `Maya-${families}`, physicalCard: {}},
    ],
  })
  const memberId = idOf(world, 'Claire')
  world.bankSignIns.push({id: 'bank', memberId, cookieMode: 'funding', customer: 'client'})
  // Requests are ordered from 'ann', while the equal ones in moveOtherMoney go to 'bob', so the
  // amount alone doesn't tell them apart.
  world.recipients = ['ann', 'bob'].map((name) => {
    const email = `${name}@zunto.example`
    return {recipientId: name, name, email, memberId, notificationType: 'EMAIL'}
  })
  return world
}

/** Equal sums that would do for a careless look. */
const moveOtherMoney = (world: World, isPaidFor = false) => {
  const [claire, noah, maya] = ['Claire', 'Noah', 'Maya'].map((name) =>
    world.members.find(({firstName}) => firstName === name)!,
  )
  post(world, noah, 'ALLOWANCE', TEN_DOLLARS, 'Allowance')
  post(world, noah, 'PURCHASE', -TEN_DOLLARS, 'Toys')
  post(world, claire, 'TRANSFER', -TEN_DOLLARS, 'Sent to Maya')
  post(world, maya, 'TRANSFER', TEN_DOLLARS, 'From Claire')
  // One request is still unpaid and the other is paid. With isPaidFor the paid one stays
  // 'FULFILLED' although its deposit is posted below, and play completes it at the end of the
  // step.
  for (const interacRequestStatus of ['AVAILABLE', isPaidFor ? 'FULFILLED' : 'DEPOSIT_COMPLETE'] as const)
    world.moneyRequests.push({
      requestId: world.newId('request'),
      recipientId: 'bob',
      memberId: claire.memberId,
      amount: TEN_DOLLARS,
      interacRequestStatus,
      requestedAt: world.timestamp(),
    })
  post(world, claire, 'DEPOSIT', TEN_DOLLARS, 'Interac e-Transfer')
}

let isPutAway = false
/**
 * Holds wrapped listeners that read the state when they are called. isPutAway must therefore
 * change before they are run, or they would hear the old state.
 */
const listeners = new Set<() => void>()
jest.spyOn(appState, 'current').mockImplementation(() => (isPutAway ? 'background' : 'active'))
jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
  const hear = () => listener(appState.current())
  listeners.add(hear)
  return () => void listeners.delete(hear)
})

/** Plays a family's day from its start, and fails where somebody is told wrong or pays unknowingly. */
const play = async ({ordered: what, path: orderPath, isForgotten, send}: Kind, steps: Step[]) => {
  const world = makeFamily()
  // Oldest first, with the order being made at the end. The handler and the answer to a question
  // both rely on that place.
  const orders: Sent[] = []
  // `events` counts the ends of steps still to come before the deed, the current step included.
  const lateDeeds: {perform: () => void; events: number}[] = []
  // Gathered instead of thrown, because a throw in the handler would reach the application as a
  // lost connection and not fail the day.
  const faults: string[] = []
  let fortune: Fortune = {}
  let isLineDown = false
  let isReadingEndless = false
  let endApplication = () => {}
  let endPlay = () => {}
  // Requests held back from an ended application wait for this, and endPlay lets them go when the
  // day is over or has failed.
  const isOver = new Promise<void>((end) => (endPlay = end))

  // An order whose end nobody has read and which no later one has knowingly replaced. Another may
  // not go out while there is one.
  const isOpen = ({told, isOutdated}: Sent) => told !== 'done' && told !== 'not done' && !isOutdated

  connect(world, async ({method, path}, answer) => {
    if (isLineDown) throw new Error('No line')
    if (fortune.hasNoList && method === 'GET') return respond(500)
    if (isReadingEndless && method === 'GET') {
      // The order itself was answered, but what it reads afterwards doesn't come before the day is
      // over, so the application ends here.
      endApplication()
      await isOver
    }
    if (!path.match(orderPath) || method === 'GET') return answer()
    const order = orders.at(-1)!
    // A question answered with yes closes the earlier entry before the request gets here, as done
    // or as outdated. One still open was passed over.
    const open = orders.slice(0, -1).find(isOpen)
    if (open) faults.push(`sent again without a question, though "${open.event}" was told as ${open.told}`)

    const {isDone, isLate, isVeryLate, status, losesLine, isPaidFor, endsApplication} = fortune
    // Marks the entry this request was made for, even if the deed comes a step later and other
    // orders have been added since.
    const perform = async () => {
      const done = await answer()
      if (!done.ok) faults.push(`refused with ${done.status}`)
      order.isDone = true
      return done
    }
    // An order that got a 500 may have been told as not done, which was true at the time. Clearing
    // told opens it again, so the check for denied orders doesn't fail on it.
    const performLate = async () => {
      await perform()
      if (status !== 500) return
      // Nobody could know when it was told as failed.
      order.told = undefined
      // order took this mark back when the new one was told as not done. It has gone out after
      // all, so the mark applies again.
      if (order.doubtful) order.doubtful.isOutdated = true
    }
    // This and the next flag outlast the request, so they are taken over before the fortune is
    // emptied. The emptying keeps the fortune from befalling later requests.
    isPutAway = !!fortune.isPutAway
    isReadingEndless = !!fortune.endsWhileReading
    fortune = {}
    isLineDown = !!losesLine
    if (!isDone) moveOtherMoney(world, isPaidFor)
    const done = isDone ? await perform() : undefined
    if (isLate) lateDeeds.push({perform: performLate, events: isVeryLate ? 2 : 1})
    // The deed may be done by now, but the page doesn't hear of it: the day goes on with a new
    // start while this request waits.
    if (endsApplication) {
      endApplication()
      await isOver
    }
    if (status) return respond(status, {message: 'Later'})
    // Three fortunes begin with 'answered'. For the others a deed without a status still ends as a
    // lost answer.
    if (done && order.event.startsWith('answered')) return done
    throw new Error('Lost')
  })

  let answerQuestion: (question: string) => Step['says']
  let told: Sent['told']
  const slot: ModalSlot = {
    // Answers at once in the person's place. The text of the question goes to answerQuestion,
    // which each order sets anew because the reply changes that order's entries.
    openModal: ({component}) => {
      const {body, onAnswer} = component.props as {body: string; onAnswer: (says: Step['says']) => void}
      onAnswer(answerQuestion(body))
    },
    closeModal: () => {},
    isModalOpen: false,
  }

  // Builds a new store and page around the same world. memory lies outside both, so startAnew has
  // to empty it by itself.
  const start = () => {
    const {store} = createAppStore()
    const Store = storeWrapper(store)
    const usePage = () =>
      useOrder(send(world), {
        ordered: what,
        // Leaves its verdict in `told`, where order picks it up right after explain.
        tell: (_, failure) => (told = unknownEndOf(failure) ? 'unknown' : 'not done'),
        onBack: () => {},
      })
    const wrapper = ({children}: PropsWithChildren) => (
      <Store>
        <ModalContext value={slot}>{children}</ModalContext>
      </Store>
    )
    return {store, page: renderHook(usePage, {wrapper})}
  }
  let application = start()

  const signIn = async () => {
    const outcome = await application.store.dispatch(
      loginUser({username: 'claire@zunto.example', password: PASSWORD}),
    )
    if (!outcome.ok) throw outcome.failure
  }
  const startAnew = async () => {
    application.page.unmount()
    memory.clear()
    // With the kept words gone, the application can't ask about these any more, so sending again
    // without a question is no fault.
    if (isForgotten) for (const order of orders.filter(isOpen)) order.isOutdated = true
    application = start()
    await signIn()
  }

  // Makes one order through the page and records what was read of it. The result says whether a
  // question was put, which decides if the day is played again with 'no'.
  const order = async (event: OrderEvent, says: Step['says']) => {
    const ordered: Sent = {event, isDone: false}
    let isAsked = false
    answerQuestion = (question) => {
      isAsked = true
      // Outdated entries count as well, since a question may still concern an order that another
      // one has followed.
      const earlier = orders.slice(0, -1).findLast(({told}) => told !== 'done' && told !== 'not done')
      if (!earlier) faults.push(`asked about nothing: ${question}`)
      else if (question.startsWith('Your earlier')) earlier.told = 'done'
      else if (says === 'yes') {
        // Taken back below if the new order is told as not done. Say A is told as unknown and B
        // follows after a yes: A is outdated, but once B is refused A is open again, and a third
        // order without a question is a fault.
        earlier.isOutdated = true
        ordered.doubtful = earlier
      }
      // Nothing goes out after a no, so the entry is removed, and order returns early when it
      // finds it missing.
      if (says === 'no') orders.pop()
      return says
    }
    orders.push(ordered)
    fortune = ORDERS[event]
    isLineDown = !!fortune.hasNoLine
    // What has ended by then has been told.
    const hasEnded = new Promise<void>((end) => (endApplication = () => setImmediate(end)))
    const {result} = application.page
    // A held request would keep run waiting until the day is over, so the end of the application
    // settles the race too. setImmediate puts that end off by a turn, in which a run that needs
    // nothing more can finish first.
    await act(() => Promise.race([result.current.run(), hasEnded]))
    isLineDown = false
    isReadingEndless = false
    fortune = {}
    if (!orders.includes(ordered)) return isAsked
    const {status, error, failure, explain} = result.current
    // The person signs out without having read the answer, so told stays unset and the entry stays
    // open. The next order has to ask, though this one was done.
    if (isPutAway) {
      isPutAway = false
      listeners.forEach((hear) => hear())
      await application.store.dispatch(logoutUser(false))
      await signIn()
    } else if (status === 'running') await startAnew()
    else if (status === 'succeeded') ordered.told = 'done'
    else {
      explain(error, failure)
      ordered.told = told
      // No other one has gone out after all.
      if (ordered.told === 'not done' && ordered.doubtful) ordered.doubtful.isOutdated = false
    }
    return isAsked
  }

  const others = {
    'other money': async () => moveOtherMoney(world),
    'a refresh': () => application.store.dispatch(fetchFamilyNews()),
    'a sign-out': async () => {
      await application.store.dispatch(logoutUser(false))
      await signIn()
    },
    'a new start': startAnew,
  }

  await signIn()
  let isAsked = false
  for (const {event, says} of steps) {
    isAsked = event in ORDERS && (await order(event as OrderEvent, says))
    if (event in others) await others[event as keyof typeof others]()
    // Ends what isPaidFor began: from the next step on the request, too, is known as paid.
    for (const request of world.moneyRequests)
      if (request.interacRequestStatus === 'FULFILLED') request.interacRequestStatus = 'DEPOSIT_COMPLETE'
    for (const deed of lateDeeds) {
      // A deed set to 2 goes to 1 at the end of its own step and to 0 at the end of the next, when
      // it is done. Later steps take it below 0, so it isn't repeated.
      deed.events -= 1
      if (deed.events === 0) deed.perform()
    }
    // Deeds aren't awaited, and this turn lets them mark their entries before the counts.
    await new Promise(setImmediate)
    // Fewer told than done is allowed, as an answer may have been lost. More told than done means
    // somebody was told of an order that didn't happen.
    const told = orders.filter((each) => each.told === 'done').length
    const done = orders.filter(({isDone}) => isDone).length
    if (told > done) faults.push(`told that ${told} went, and ${done} did`)
    const denied = orders.find((each) => each.told === 'not done' && each.isDone)
    if (denied) faults.push(`"${denied.event}" went, though told otherwise`)
    if (faults.length === 0) continue
    // Lets held requests go before the day fails, so none is left waiting.
    endPlay()
    throw new Error(faults.join('; '))
  }
  /** Days that have left the same behind go on alike. */
  const leaves = [
    orders.findLast(isOpen)?.event,
    orders.some(({isOutdated}) => isOutdated),
    orders.some(({told}) => told === 'done'),
    lateDeeds.some(({events}) => events > 0),
    await areOrdersKept(),
    memory.size,
  ]
  // Held requests, memory and kept orders all outlive the store. Left in place, they would reach
  // into the next day and change the state it is compared by.
  application.page.unmount()
  await application.store.dispatch(logoutUser(false))
  endPlay()
  memory.clear()
  await forgetOrders()
  return {isAsked, leaves: JSON.stringify(leaves)}
}

test.each(KINDS)(
  'nobody is told of a $kind that didn’t happen, nor makes one twice unknowingly',
  async (kind) => {
    waiting.pause = async () => undefined
    jest.spyOn(console, 'log').mockImplementation()
    // Kept for one kind only, since the same state may lead elsewhere with another request.
    const seen = new Set<string>()
    let days: Step[][] = [[]]
    for (let length = 1; length <= kind.longest; length += 1) {
      const next: Step[][] = []
      // A failing day ends the search, and its events are put before the message. Short days are
      // played first, so no shorter day among those played has failed.
      const go = async (steps: Step[]) => {
        const {isAsked, leaves} = await play(kind, steps).catch((failure: Error) => {
          const day = steps.map(({event, says}) => `${event} (${says})`).join(', ')
          throw new Error(`${day}: ${failure.message}`)
        })
        if (!seen.has(leaves)) next.push(steps)
        seen.add(leaves)
        return isAsked
      }
      // The first round plays 20 events, since an empty day leaves nothing to ask about. After
      // that a kept day takes 20 to 36 plays, because only the 16 orders can raise a question and
      // be played again with 'no'.
      for (const day of days)
        for (const event of EVENTS)
          if (await go([...day, {event, says: 'yes'}])) await go([...day, {event, says: 'no'}])
      days = next
    }
  },
  300_000,
)
