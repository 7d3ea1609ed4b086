/*
 * Combines the slices into the store's one state and wraps them in a reducer that treats sign-out
 * apart. Other actions go straight to the slices; a sign-out rebuilds the state from nothing and
 * puts two slices back as they were.
 */
import {combineReducers} from 'redux'
import type {StoreAction} from './actionTypes'
import {addresses} from './addresses/slice'
import {appConfig} from './appConfig/slice'
import {cards} from './cards/slice'
import {allowances, payoutChildResults, taskInstances, taskPayouts, taskTemplates} from './earn/slices'
import {interacLoadRequests, interacLoadRequestTemplates, interacRecipients} from './interac/slices'
import {currentUser} from './members/currentUserSlice'
import {members} from './members/slice'
import {physicalCards} from './physicalCards/slice'
import {
  playAnswers,
  playCategories,
  playLessons,
  playQuestions,
  playTips,
  playTriviaOrder,
  playTrivias,
} from './play/slices'
import {referrals} from './referrals/slice'
import {requests} from './requests/reducer'
import {storage} from './storage/slice'
import {pricings, subscription} from './subscription/slices'
import {reactions, transactions, upcomingPayments} from './transactions/slices'
import {withdrawFunds} from './withdrawFunds/slice'

/**
 * These keys are the paths selectors read, such as `state.requests.errored`, so renaming one moves
 * its part of the state.
 */
const slices = combineReducers({
  appConfig,
  cards,
  currentUser,
  members,
  transactions,
  reactions,
  allowances,
  storage,
  taskPayouts,
  taskTemplates,
  taskInstances,
  payoutChildResults,
  upcomingPayments,
  playCategories,
  playTrivias,
  playTriviaOrder,
  playLessons,
  playQuestions,
  playAnswers,
  playTips,
  requests,
  interacRecipients,
  interacLoadRequests,
  interacLoadRequestTemplates,
  withdrawFunds,
  addresses,
  physicalCards,
  subscription,
  pricings,
  referrals,
})

/** A sign-out empties every slice but what the device and the back end's configuration say. */
export const rootReducer = (
  state: ReturnType<typeof slices> | undefined,
  action: StoreAction,
): ReturnType<typeof slices> => {
  // Without a state there is nothing to carry over, and taking the two slices out of undefined
  // would throw.
  if (action.type !== 'ROOT/LOGOUT' || !state) return slices(state, action)
  const {storage: device, appConfig: configuration} = state
  // Given undefined, each slice falls back to its initial state. The kept two must come after the
  // spread, or their fresh versions would win.
  return {...slices(undefined, action), storage: device, appConfig: configuration}
}
