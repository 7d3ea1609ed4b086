/*
 * Maps the routes for allowances, tasks, pay day results and lesson answers to their domains.
 * Several reads come in two forms, one about the caller and one about the member named in the
 * path; both end in the same domain function, which is given the caller as well as the id.
 */
import {deleteAllowance, readAllowance, setAllowance} from '../domains/allowances'
import {rateTrivia, saveAnswers, savedAnswers} from '../domains/lessons'
import {payDayResults} from '../domains/payDay'
import {activePayouts, createTask, deleteTask, showPayout, tickTask} from '../domains/tasks'
import type {SignedInCall, SignedInCalls} from './calls'

/**
 * Takes the id apart from the call, because one route means the caller and the other the path's
 * member. Payouts are turned into their outward form here, one by one.
 */
const payouts = ({world, caller}: SignedInCall, childId: string) =>
  activePayouts(world, caller, childId).map((payout) => showPayout(world, payout))

/**
 * Feedback is the exception among these: its handler passes on the body alone, so neither the
 * world nor the caller reaches it.
 */
export const earningCalls: SignedInCalls = {
  'GET /users/:id/allowance': ({world, caller, params}) => readAllowance(world, caller, params.id),
  'POST /users/:id/allowance': ({world, caller, params, body}) =>
    setAllowance(world, caller, params.id, body),
  'DELETE /users/:id/allowance': ({world, caller, params}) => deleteAllowance(world, caller, params.id),

  'GET /task-payouts/active': (call) => payouts(call, call.caller.memberId),
  'GET /users/:id/task-payouts/active': (call) => payouts(call, call.params.id),
  'POST /users/:id/task-templates': ({world, caller, params, body}) =>
    showPayout(world, createTask(world, caller, params.id, body)),
  'DELETE /users/:id/task-templates/:template': ({world, caller, params}) =>
    deleteTask(world, caller, params.id, params.template),
  'PUT /task-instances/:id': ({world, caller, params, body}) => tickTask(world, caller, params.id, body),

  'GET /payout-child-results': ({world, caller, query}) =>
    payDayResults(world, caller, caller.memberId, query),
  'GET /users/:id/payout-child-results': ({world, caller, params, query}) =>
    payDayResults(world, caller, params.id, query),

  'GET /play': ({world, caller}) => savedAnswers(world, caller, caller.memberId),
  'GET /users/:id/play': ({world, caller, params}) => savedAnswers(world, caller, params.id),
  'POST /play': ({world, caller, body}) => saveAnswers(world, caller, body),
  'POST /feedback': ({body}) => rateTrivia(body),
}
