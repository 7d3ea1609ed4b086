/*
 * Binds the money routes for signed-in callers to the domain functions that do the work:
 * transfers, transactions, funding and what lies under /interac. A request's method and path pick
 * an entry, whose handler passes on the world, the caller and whichever of the path parameters and
 * the body the function needs. No state is kept here; what a call reads or changes is reached
 * through the world. Transactions, reactions, money requests and saved requests go through a show
 * function on their way out, so the shape of those answers is decided there, while other results
 * leave as the domain function returns them.
 */
import {bankAccounts, loadFromBank, validateFundingAccount} from '../domains/funding'
import {inCareOf} from '../domains/members'
import {
  addRecipient,
  cancelMoneyRequest,
  forgetSavedRequest,
  moneyRequestsOf,
  recipientsOf,
  removeRecipient,
  requestMoney,
  savedRequestsOf,
} from '../domains/moneyRequests'
import {upcomingPayments} from '../domains/payDay'
import {showMoneyRequest, showReaction, showSavedRequest, showTransaction} from '../domains/records'
import {react, removeReaction, transactionsOf} from '../domains/transactions'
import {transfer} from '../domains/transfers'
import {securityAnswer, withdraw, withdrawalLimits} from '../domains/withdrawals'
import type {SignedInCalls} from './calls'

/**
 * A part of a path such as :id arrives in params under that name. The two transfer paths share one
 * function, so a change to transfer reaches both. Another user's transactions are read through
 * inCareOf, whose result takes the caller's place; using params.id directly would lose the tie
 * between the caller and the member asked for. Lists that go through map keep their order and
 * length, so an empty one is answered as an empty list.
 */
export const moneyCalls: SignedInCalls = {
  'POST /cards/transfer': ({world, caller, body}) => transfer(world, caller, body),
  'POST /cards/transfer-balance': ({world, caller, body}) => transfer(world, caller, body),

  'GET /transactions': ({world, caller}) =>
    transactionsOf(world, caller).map((transaction) => showTransaction(world, transaction)),
  'GET /users/:id/transactions': ({world, caller, params}) =>
    transactionsOf(world, inCareOf(world, caller, params.id)).map((transaction) =>
      showTransaction(world, transaction),
    ),
  'GET /transactions/upcoming': ({world, caller}) => upcomingPayments(world, caller),
  'PUT /transactions/:id/reactions': ({world, caller, params, body}) => {
    // The reaction comes back together with the transaction it belongs to, so both can be shown
    // without a second lookup. This has to run first, because the answer is built from its result.
    const {reaction, transaction} = react(world, caller, params.id, body)
    // The reaction's fields lie at the top level, with the transaction nested beside them. Since
    // transaction stands after the spread, it wins over a field of the same name from
    // showReaction.
    return {...showReaction(world, reaction), transaction: showTransaction(world, transaction)}
  },
  'DELETE /transactions/:id/reactions': ({world, caller, params}) => removeReaction(world, caller, params.id),

  'POST /funding/validate-funding-account': ({world, caller}) => validateFundingAccount(world, caller),
  'GET /cards/vql-accounts': ({world, caller}) => bankAccounts(world, caller),
  'POST /cards/fund': ({world, caller, body}) => loadFromBank(world, caller, body),

  'GET /interac/recipients': ({world, caller}) => recipientsOf(world, caller),
  'POST /interac/recipients': ({world, caller, body}) => addRecipient(world, caller, body),
  'DELETE /interac/recipients/:id': ({world, caller, params}) => removeRecipient(world, caller, params.id),
  'GET /interac/requests': ({world, caller}) =>
    moneyRequestsOf(world, caller).map((request) => showMoneyRequest(world, request)),
  'POST /interac/requests': ({world, caller, body}) =>
    showMoneyRequest(world, requestMoney(world, caller, body)),
  'DELETE /interac/requests/:id': ({world, caller, params}) => cancelMoneyRequest(world, caller, params.id),
  'GET /interac/request-templates': ({world, caller}) =>
    savedRequestsOf(world, caller).map((saved) => showSavedRequest(world, saved)),
  'DELETE /interac/request-templates/:id': ({world, caller, params}) =>
    forgetSavedRequest(world, caller, params.id),

  'GET /interac/withdrawals/security-answer': ({world, caller}) => securityAnswer(world, caller),
  'GET /interac/withdrawals/limits': ({world, caller}) => withdrawalLimits(world, caller),
  'POST /interac/withdrawals': ({world, caller, body}) => withdraw(world, caller, body),
}
