/*
 * Reads, sets and ends a child's allowance and loads the upcoming payments that follow from it.
 * Each action runs its request through track, which reports it under the action's type and turns
 * the result into an Outcome. Setting and deleting go through changeAllowance, which can read the
 * allowance again to learn whether a change took effect. The allowance and the id that the member
 * keeps of it are stored in one batch, and after a change the upcoming payments are read anew.
 */
import Decimal from 'decimal.js'
import {readSum} from '@/core/format/money'
import type {StoreAction} from '../actionTypes'
import {batch} from '../batch'
import {apiClient} from '../http/client'
import {requireList, requireRecord} from '../http/shape'
import {path} from '@/core/format/path'
import {setChildAllowanceId} from '../members/childSetters'
import {changeOnce} from '../orders/changeOnce'
import {Refusal} from '../orders/fate'
import {freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import {readNow} from '../requests/stale'
import type {UpcomingPayment} from '../transactions/types'
import type {AppDispatch, AppThunk} from '../types'
import {selectChildAllowance} from './selectors'
import type {Allowance} from './types'

export const fetchUpcomingPayments =
  (requestId = freshId()): AppThunk<Promise<Outcome<UpcomingPayment[]>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS', requestId, errorOf: wholeFailure},
      async () => requireList<UpcomingPayment>((await apiClient.get('/transactions/upcoming')).data),
      (upcomingPayments) => ({upcomingPayments}),
    )

/** An empty answer means that the child has no allowance. */
const storeAllowance = (
  dispatch: AppDispatch,
  ids: {memberId: string; requestId: string},
  allowance: Allowance | undefined,
  empty: StoreAction,
) =>
  batch(() => {
    const type = 'ALLOWANCES/GET_CHILD_ALLOWANCE_SUCCESS'
    // An allowance is reported under the GET type even when it was just set; only an empty answer
    // goes out as the action that the caller prepared.
    dispatch(allowance ? {type, ...ids, payload: {[allowance.allowanceId]: allowance}} : empty)
    // Without an allowance this passes undefined, which clears the id that the member held.
    dispatch(setChildAllowanceId(ids.memberId, allowance?.allowanceId))
  })

export const getChildAllowance =
  (memberId: string, requestId = freshId()): AppThunk<Promise<Outcome<Allowance | undefined>>> =>
  (dispatch) => {
    const type = 'ALLOWANCES/GET_CHILD_ALLOWANCE'
    return track(
      dispatch,
      {type, memberId, requestId, errorOf: wholeFailure},
      async () => {
        const {data} = await apiClient.get(path`/users/${memberId}/allowance`)
        // An empty answer skips the shape check, as it is a valid result here and not a malformed
        // record.
        const allowance = data ? requireRecord<Allowance>(data) : undefined
        const ids = {memberId, requestId}
        storeAllowance(dispatch, ids, allowance, {type: `${type}_SUCCESS`, ...ids, payload: {}})
        return allowance
      },
      () => false,
    )
  }

interface AllowanceChange {
  memberId: string
  /** What the child is paid after it; nothing when the allowance ends. */
  payoutAmount?: string
}

/** Sends a change of an allowance; when its answer is lost, the allowance itself tells whether it holds. */
const changeAllowance =
  (
    {memberId, payoutAmount}: AllowanceChange,
    send: () => Promise<Allowance | undefined>,
  ): AppThunk<Promise<Allowance | undefined>> =>
  (dispatch) => {
    // Compares the amounts as text with two decimals: a stored 8.1 becomes "8.10" and matches a
    // change to "8.10". For an ending both sides are undefined. The result is wrapped in an
    // object, so that "it holds, and there is no allowance" differs from "it doesn't hold".
    const look = async () => {
      const now = await dispatch(getChildAllowance(memberId))
      // A failed read says nothing about the change, so it is thrown and not taken for "it doesn't
      // hold".
      if (!now.ok) throw now.failure
      const amount = now.value && readSum(now.value.payoutAmount)?.toFixed(2)
      return amount === payoutAmount ? {value: now.value} : undefined
    }
    // The name carries the child and the amount, so 5.00 and 7.50 for one child are two different
    // changes.
    return dispatch(changeOnce({name: `allowance ${memberId} ${payoutAmount}`, look, parts: ['earn']}, send))
  }

export const setChildAllowance =
  (
    memberId: string,
    amount: Decimal.Value,
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<Allowance | undefined>>> =>
  (dispatch) => {
    const type = 'ALLOWANCES/SET_CHILD_ALLOWANCE'
    return track(
      dispatch,
      {type, memberId, requestId, errorOf: wholeFailure},
      async () => {
        // The same text is sent and later compared in look, so it needs exactly two decimals: 8.1
        // goes out as "8.10". Text that isn't a number throws here, before any request.
        const body = {payoutAmount: new Decimal(amount).toFixed(2)}
        const allowance = await dispatch(
          changeAllowance({memberId, ...body}, async () => {
            const {data} = await apiClient.post(path`/users/${memberId}/allowance`, body)
            return data === undefined ? undefined : requireRecord<Allowance>(data, 'allowanceId')
          }),
        )
        const ids = {memberId, requestId}
        storeAllowance(dispatch, ids, allowance, {type: `${type}_SUCCESS`, ...ids})
        // Not awaited: the new allowance is the result, whether or not the payments have been read
        // again.
        if (allowance) void dispatch(readNow(fetchUpcomingPayments, 'upcoming'))
        return allowance
      },
      () => false,
    )
  }

export const deleteChildAllowance =
  (memberId: string, requestId = freshId()): AppThunk<Promise<Outcome<void>>> =>
  async (dispatch, getState) => {
    const type = 'ALLOWANCES/DELETE_CHILD_ALLOWANCE'
    // Read before the request, because the success action needs the id, and a look at the
    // allowance during the change can already clear it from the store.
    const allowanceId = selectChildAllowance(getState(), memberId)?.allowanceId
    // Nothing is sent in this case. The error is dispatched by hand, as track never starts, and is
    // returned in the same form as any other failed Outcome.
    if (!allowanceId) {
      const error = new Refusal('The child has no allowance')
      dispatch({type: `${type}_ERROR`, memberId, requestId, error})
      return {ok: false, error, failure: error}
    }
    return track(
      dispatch,
      {type, memberId, requestId, errorOf: wholeFailure},
      async () => {
        await dispatch(
          changeAllowance(
            {memberId},
            async () => void (await apiClient.delete(path`/users/${memberId}/allowance`)),
          ),
        )
        // The allowance and the member's id of it go together, so that the member isn't left
        // pointing to a deleted allowance.
        batch(() => {
          dispatch({type: `${type}_SUCCESS`, memberId, requestId, allowanceId})
          dispatch(setChildAllowanceId(memberId))
        })
        void dispatch(readNow(fetchUpcomingPayments, 'upcoming'))
      },
      () => false,
    )
  }
