import {network} from '@/platform/network'
import {statusOf} from '../http/RequestFailure'
import {watchSignOut} from '../http/tokens'
import {getCurrentUserMemberId} from '../members/selectors'
import {markStale, type Part} from '../requests/stale'
import type {AppThunk} from '../types'
import {doubtsInMemory, type Doubt, type Doubts} from './doubts'
import {CalledOff, fateOf, hasEnded, NotSent, UnknownEnd, type Answer} from './fate'
import {lookFor, ONE_LOOK, type Finding} from './lookFor'

/** Whoever wants something that does harm when it is done twice, and may think better of it until it has gone out. */
export interface Customer {
  /** Asked when an equal one came before that has been done unseen, or may still be done. */
  wantsAnother: (hasHappened: boolean) => Promise<Answer>
  /** Hears that it goes out. Says no when it has been called off. */
  letsGo: () => boolean
  /** Waits until its end has been read, and says whether it was: a page may be left when an answer takes too long. */
  hasRead: () => Promise<boolean>
  /** What is told when nobody knows the end. */
  unknownEnd?: string
}

/** Where nobody can be asked, what is found will do, and what isn't goes out again. */
export const nobodyToAsk: Customer = {
  wantsAnother: async (hasHappened) => (hasHappened ? 'no' : 'yes'),
  letsGo: () => true,
  hasRead: async () => true,
}

export interface Change<Value, Before> {
  /** Equal ones share it. It holds nothing secret. */
  name: string
  /** How things stand before it goes out, where the change itself doesn't tell new from old. */
  note?: () => Before | Promise<Before>
  /** What has come of it since; nothing when nothing has. Fails when that can't be found out. */
  look: (before: Before) => Promise<{value: Value} | undefined>
  /** Off where a look costs something, or can't tell whose deed it was. */
  mayLook?: (failure: unknown) => boolean
  /** Seconds before each look. */
  pauses?: readonly number[]
  /** What it shows in, and is out of date when it has failed. */
  parts?: Part[]
  /** For what does harm when it is done twice. All else goes out without a delay, however often it is tried. */
  customer?: Customer
  doubts?: Doubts
}

/** What fails on a device that had no network before and after can't have gone out. */
const sendOverNetwork = async <Value>(send: () => Promise<Value>) => {
  const wasMissing = network.isMissing()
  try {
    return await send()
  } catch (failure) {
    if (!statusOf(failure) && (await wasMissing) && (await network.isMissing()))
      throw new NotSent('There is no network')
    throw failure
  }
}

const sendAndFindOut =
  <Value, Before = undefined>(
    {
      name,
      note = () => undefined as Before,
      look,
      mayLook = () => true,
      pauses,
      parts = [],
      customer,
      doubts = doubtsInMemory,
    }: Change<Value, Before>,
    send: () => Promise<Value>,
  ): AppThunk<Promise<Value>> =>
  async (_dispatch, getState) => {
    const key = `${getCurrentUserMemberId(getState())} ${name}`
    const checkSession = watchSignOut()
    /** An end that reaches nobody is asked about like an unknown one. */
    const settle = async (doubt: Doubt<Before>) => {
      if (await customer?.hasRead()) await doubts.settle(key, doubt)
      else if (customer) markStale(...parts)
    }

    let before = await note()
    let earlier = customer && (await doubts.find<Before>(key))
    if (customer && earlier) {
      const known = earlier.before as Before
      const finding = await lookFor(() => look(known), checkSession, ONE_LOOK)
      checkSession()
      const found = typeof finding === 'object' ? finding : undefined
      const isSpared = earlier.isOver && finding === 'nothing'
      const answer = isSpared ? 'yes' : await customer.wantsAnother(!!found)
      if (found && answer === 'no') {
        void settle(earlier)
        return found.value
      }
      if (answer !== 'yes') throw new CalledOff(answer)
      if (found) earlier = undefined
      // The question may have stood for long, and the line be gone.
      before = await note()
    }

    if (customer && !customer.letsGo()) throw new CalledOff()
    const doubt = {since: Date.now(), before}
    if (customer) await doubts.keep(key, doubt)

    try {
      const value = await sendOverNetwork(send)
      void settle(doubt)
      return value
    } catch (failure) {
      const fate = fateOf(failure)
      const isOver = hasEnded(failure)
      const canTell = fate !== 'not sent' && mayLook(failure)
      const search = fate === 'refused' ? ONE_LOOK : {pauses, isOver}
      const silence: Finding<Value> = fate === 'unknown' ? 'no answer' : 'nothing'
      const finding = canTell ? await lookFor(() => look(before), checkSession, search) : silence
      if (typeof finding === 'object') {
        void settle(doubt)
        return finding.value
      }
      if (canTell) markStale(...parts)
      const isSettled = isOver && finding === 'nothing'
      const isUndone = isSettled && fate !== 'unknown'
      // One before it may still be in doubt.
      if (customer && isOver) await doubts.keep(key, earlier ?? (isUndone ? undefined : {...doubt, isOver}))
      throw isSettled || fate === 'refused' ? failure : new UnknownEnd(customer?.unknownEnd)
    }
  }

/** What can simply be done again has failed by then. */
export const LONGEST_CHANGE = 20_000

const inGoodTime = <Value>(change: Promise<Value>, onLate: () => void) =>
  new Promise<Value>((resolve, reject) => {
    const giveUp = () => {
      reject(new UnknownEnd())
      change.then(onLate, () => {})
    }
    const timer = setTimeout(giveUp, LONGEST_CHANGE)
    change.then(resolve, reject).finally(() => clearTimeout(timer))
  })

/**
 * Sends a change and finds out what became of it: the back end's own answer, or what a look finds there. A refusal
 * doesn't settle that: browsers repeat a request whose connection broke after the deed. While nobody knows the end of
 * what must not be done twice, an equal one is asked about before it goes out.
 */
export const changeOnce =
  <Value, Before = undefined>(
    change: Change<Value, Before>,
    send: () => Promise<Value>,
  ): AppThunk<Promise<Value>> =>
  (dispatch) => {
    const {customer, parts = []} = change
    const end = dispatch(sendAndFindOut(change, send))
    return customer ? end : inGoodTime(end, () => markStale(...parts))
  }
