/*
 * Reads and changes a child's tasks at the back end and carries the answers into the store. A read
 * normalises its answer and spreads it over several slices in one batch. Creating, deleting and
 * ticking off go through `changeTasks`, which gives `changeOnce` a way to fetch the tasks again
 * and see whether the change has already happened. Deleting takes two calls in order:
 * `deleteTaskTemplate` for the back end, then `deleteTaskByTaskTemplateId` for the store.
 */
import {dateFormats, formatDate, moment, type Moment} from '@/core/format/dates'
import {currencyStringToNumber, readSum} from '@/core/format/money'
import {batch} from '../batch'
import {setter} from '../handleActions'
import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {requireList, requireRecord} from '../http/shape'
import {
  addCreatedTaskPayoutId,
  deleteChildTaskPayoutIds,
  setChildActiveTaskPayoutIds,
  setChildPayoutChildResultIds,
} from '../members/childSetters'
import {getCurrentUserMemberId, isCurrentUserChild} from '../members/selectors'
import {changeOnce, nobodyToAsk, type Change, type Customer} from '../orders/changeOnce'
import {asPayload, freshId, track, untracked, wholeFailure, type Outcome} from '../requests/serverAction'
import {markStale, readNow} from '../requests/stale'
import type {AppThunk, RootState} from '../types'
import {fetchUpcomingPayments} from './allowanceActions'
import {daysOf} from './recurrence'
import {normaliseEarn, payoutChildResultSchema, taskPayoutSchema} from './schemas'
import {selectChildActiveTaskPayouts, selectChildActiveTaskPayoutsByTaskTemplateId} from './selectors'
import type {TaskInstance, TaskPayout, TaskTemplate, TaskTemplateBody} from './types'

const addChildAllowance = setter('ALLOWANCES/ADD_CHILD_ALLOWANCE')
const setTaskInstances = setter('TASK_INSTANCES/SET_TASK_INSTANCES')
const deleteTaskInstanceIds = setter('TASK_INSTANCES/DELETE_TASK_INSTANCES_IDS')
const setTaskTemplates = setter('TASK_TEMPLATES/SET_TASK_TEMPLATES')
const setTaskPayouts = setter('TASK_PAYOUTS/SET_TASK_PAYOUTS')
const addCreatedTaskPayout = setter('TASK_PAYOUTS/ADD_CREATED_TASK_PAYOUT')
const deleteActiveTaskPayoutsIds = setter('TASK_PAYOUTS/DELETE_ACTIVE_TASK_PAYOUTS_IDS')

/** The device's time zone by its international name. */
const getCurrentTimeZone = () => {
  // An engine without `Intl` throws here and one that knows no zone gives an empty name; both end
  // in the same fallback, so a new task is sent with a zone in any case.
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || 'America/Toronto'
  } catch {
    return 'America/Toronto'
  }
}

/**
 * A failure doesn't reject: it comes back as an outcome whose `ok` is false, so callers such as
 * `changeTasks` have to check it.
 */
export const getActiveTaskPayouts =
  (memberId: string, requestId = freshId()): AppThunk<Promise<Outcome<void>>> =>
  (dispatch, getState) => {
    const type = 'TASK_PAYOUTS/GET_CHILD_ACTIVE_TASK_PAYOUTS'
    const isChild = isCurrentUserChild(getState())
    return track(
      dispatch,
      {type, memberId, requestId, errorOf: wholeFailure},
      async () => {
        // The child's own address carries no member id, yet the answer is filed under `memberId`.
        // A signed-in child must therefore pass its own id.
        const address = isChild ? '/task-payouts/active' : path`/users/${memberId}/task-payouts/active`
        const {taskInstances, taskTemplates, taskPayouts, result} = normaliseEarn(
          requireList((await apiClient.get(address)).data),
          taskPayoutSchema,
        )
        // Records go in before whatever points to them: instances and templates, then payouts,
        // then the child's list of ids. The batch spares subscribers the states in between.
        batch(() => {
          dispatch(setTaskInstances({taskInstances}))
          dispatch(setTaskTemplates({taskTemplates}))
          dispatch({type: `${type}_SUCCESS`, memberId, requestId, payload: {taskPayouts}})
          dispatch(setChildActiveTaskPayoutIds({memberId, taskPayoutIds: result as string[]}))
        })
      },
      () => false,
    )
  }

/** The results of one past pay day. */
export const getPayoutChildResultsForPreviousPayoutDate =
  (
    {memberId, previousPayoutDate}: {memberId: string; previousPayoutDate: Moment | Date},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<void>>> =>
  (dispatch, getState) => {
    const type = 'PAYOUT_CHILD_RESULTS/GET_PAYOUT_CHILD_RESULTS_FOR_PREVIOUS_PAYOUT_DATE'
    const isChild = isCurrentUserChild(getState())
    // `moment(…)` copies a moment it is given, so `add` doesn't move the caller's date.
    const dayBeside = (days: number) =>
      formatDate(moment(previousPayoutDate).add(days, 'day'), dateFormats.LONG_YEAR_MONTH_DAY)
    // The range reaches one day to either side of the pay day: for 7 March it runs from 6 to 8
    // March.
    const params = {startingDate: dayBeside(-1), endingDate: dayBeside(1)}
    return track(
      dispatch,
      {type, memberId, requestId, errorOf: wholeFailure},
      async () => {
        const address = isChild ? '/payout-child-results' : path`/users/${memberId}/payout-child-results`
        const {allowances, taskInstances, taskTemplates, taskPayouts, payoutChildResults, result} =
          normaliseEarn(requireList((await apiClient.get(address, {params})).data), payoutChildResultSchema)
        batch(() => {
          // The allowances go in as a bare map, not under a key like the others, because their
          // slice merges the payload itself.
          dispatch(addChildAllowance(allowances))
          dispatch(setTaskInstances({taskInstances}))
          dispatch(setTaskTemplates({taskTemplates}))
          // These payouts join the active ones in the same map, but their ids aren't added to the
          // child's active list, so the running week doesn't count them.
          dispatch(setTaskPayouts({taskPayouts}))
          dispatch({type: `${type}_SUCCESS`, memberId, requestId, payload: {payoutChildResults}})
          dispatch(setChildPayoutChildResultIds({memberId, payoutChildResultIds: result as string[]}))
        })
      },
      () => false,
    )
  }

/**
 * What a single change has to supply; `changeTasks` adds `look` and `parts` itself. `find` gets
 * the state after a fresh fetch and whatever `note` returned, and answers `undefined` for "hasn't
 * happened", so `undefined` can't be a value of its own.
 */
interface TaskChange<Value, Before> extends Omit<Change<Value, Before>, 'look' | 'parts'> {
  childMemberId: string
  find: (state: RootState, before: Before) => Value | undefined
}

/** A change of a child's tasks that must not happen twice; those that are served tell whether it has happened. */
const changeTasks =
  <Value, Before = undefined>(
    {childMemberId, find, ...change}: TaskChange<Value, Before>,
    send: () => Promise<Value>,
  ): AppThunk<Promise<Value>> =>
  (dispatch, getState) => {
    // A failed fetch has to throw: returning `undefined` would claim that the change hasn't
    // happened, and it could be sent a second time. The state is read only after the fetch, so
    // `find` sees what the back end serves now.
    const look = async (before: Before) => {
      const tasks = await dispatch(getActiveTaskPayouts(childMemberId))
      if (!tasks.ok) throw tasks.failure
      const value = find(getState(), before)
      return value === undefined ? undefined : {value}
    }
    return dispatch(changeOnce({...change, look, parts: ['earn']}, send))
  }

/** Of a one-off task the day, of a weekly one those of the week. */
const whenDue = ({repeatSchedule, momentRecurOptions}: TaskTemplate | TaskTemplateBody) =>
  repeatSchedule === 'ONCE' ? momentRecurOptions.start : daysOf(momentRecurOptions).join()

/** A task that was changed before it was sent again is another one. */
const isTask = (state: RootState, payout: TaskPayout, body: TaskTemplateBody) => {
  const template = state.taskTemplates[payout.taskTemplate]
  // A field the saved template lacks equals an empty one, so a task entered without details is
  // still recognised. The amount is compared as a number, so 2.5 matches "2.50"; one that can't be
  // read matches nothing.
  const fields = ['name', 'details', 'category', 'repeatSchedule'] as const
  return (
    fields.every((field) => (template?.[field] ?? '') === body[field]) &&
    whenDue(template) === whenDue(body) &&
    !!readSum(payout.payoutAmount)?.eq(currencyStringToNumber(body.payoutAmount))
  )
}

/**
 * Creates a task and resolves with the id of its payout, whether that comes from the answer to
 * `send` or from `find`. `note` lists the payouts there were beforehand, so that `find` can tell
 * the new one from an older twin.
 */
export const createTaskTemplate =
  ({
    childMemberId,
    body,
    customer = nobodyToAsk,
  }: {
    childMemberId: string
    body: TaskTemplateBody
    customer?: Customer
  }): AppThunk<Promise<Outcome<string>>> =>
  async (dispatch, getState) => {
    const payoutsNow = (state: RootState) => selectChildActiveTaskPayouts(state, childMemberId)
    const note = async () => {
      // Fetches only if the child's payouts aren't known yet. If that fails, the note stays
      // `undefined` and `find` refuses to guess.
      if (!payoutsNow(getState())) await dispatch(getActiveTaskPayouts(childMemberId))
      return payoutsNow(getState())?.map(({taskPayoutId}) => taskPayoutId)
    }
    const find = (state: RootState, known?: string[]) => {
      // Without the earlier ids an old task with the same name, days and amount would pass for the
      // new one.
      if (!known) throw new Error('It isn’t known which tasks there were before')
      // Both tests are needed: a new id alone could belong to a different task, and equal content
      // alone to an older one. With "a" and "b" known and "a", "b" and "c" served, only "c" can
      // match, and only if its content equals `body`.
      const isNew = (each: TaskPayout) => !known.includes(each.taskPayoutId) && isTask(state, each, body)
      return payoutsNow(state)?.find(isNew)?.taskPayoutId
    }

    const send = async () => {
      const task = {...body, timeZone: getCurrentTimeZone()}
      const {data} = await apiClient.post(path`/users/${childMemberId}/task-templates`, task)
      const {taskPayoutId} = requireRecord<TaskPayout>(data, 'taskPayoutId', 'taskTemplate')
      const {taskInstances, taskTemplates, taskPayouts} = normaliseEarn(data, taskPayoutSchema)
      // As with a fetch, the child's list gets the id last, once the payout it points to is
      // stored.
      batch(() => {
        dispatch(setTaskInstances({taskInstances}))
        dispatch(setTaskTemplates({taskTemplates}))
        dispatch(addCreatedTaskPayout({taskPayouts}))
        dispatch(addCreatedTaskPayoutId({childMemberId, taskPayoutId}))
      })
      return taskPayoutId
    }
    // The whole entry is part of the name: sending it again unchanged gives the same name, while
    // raising the amount from 2.50 to 3.00 makes it another change.
    const name = `task ${childMemberId} ${JSON.stringify(body)}`
    const outcome = await untracked(dispatch(changeTasks({name, childMemberId, note, find, customer}, send)))
    // Runs after a failure too, since a request that failed here may still have created the task.
    markStale('upcoming')
    return outcome
  }

/** Deletes a task at the back end alone: `deleteTaskByTaskTemplateId` clears it away here. */
export const deleteTaskTemplate =
  ({
    childMemberId,
    taskTemplateId,
  }: {
    childMemberId: string
    taskTemplateId: string
  }): AppThunk<Promise<Outcome<boolean>>> =>
  (dispatch) => {
    // No payout of this template left means it is deleted. `|| undefined` matters: `changeTasks`
    // takes any value but `undefined` for a change that has happened, so a plain `false` would
    // pass a task that is still there for a deleted one.
    const find = (state: RootState) =>
      selectChildActiveTaskPayoutsByTaskTemplateId(taskTemplateId)(state, childMemberId).length === 0 ||
      undefined
    const send = async () => {
      await apiClient.delete(path`/users/${childMemberId}/task-templates/${taskTemplateId}`)
      return true
    }
    const change = {name: `delete ${taskTemplateId}`, childMemberId, find}
    return untracked(dispatch(changeTasks(change, send)))
  }

/** Clears a task away here after the back end has deleted it. */
export const deleteTaskByTaskTemplateId =
  ({childMemberId, taskTemplateId}: {childMemberId: string; taskTemplateId: string}): AppThunk =>
  (dispatch, getState) => {
    // The ids have to be collected before the first dispatch, because this selector reads the very
    // lists that are cleared below.
    const payouts = selectChildActiveTaskPayoutsByTaskTemplateId(taskTemplateId)(getState(), childMemberId)
    const taskPayoutIds = payouts.map((payout) => payout.taskPayoutId)
    const taskInstanceIds = payouts.flatMap((payout) => payout.taskInstances)
    // The reverse of storing: the child's ids go first, then the payouts and instances they led
    // to, so no id is left pointing to a removed record.
    batch(() => {
      dispatch(deleteChildTaskPayoutIds({childMemberId, taskPayoutIds}))
      dispatch(deleteActiveTaskPayoutsIds({taskPayoutIds}))
      dispatch(deleteTaskInstanceIds({taskInstanceIds}))
      dispatch({type: 'TASK_TEMPLATES/DELETE_TASK_TEMPLATES', payload: {taskTemplateId}})
    })
    // Not awaited: the task is gone from the store at once, while the upcoming payments are read
    // again in the background.
    void dispatch(readNow(fetchUpcomingPayments, 'upcoming'))
  }

/** Ticks an instance off, or takes that back. */
export const updateTaskInstance =
  (
    {taskInstanceId, completed}: {taskInstanceId: string; completed: boolean},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<TaskInstance>>> =>
  (dispatch, getState) =>
    track(
      dispatch,
      {
        type: 'TASK_INSTANCES/UPDATE_TASK_INSTANCE',
        requestId,
        fields: {taskInstanceId},
        errorOf: wholeFailure,
      },
      () => {
        // The tasks are checked in the list of whoever is signed in, so the instance has to be one
        // of the current user's own.
        const childMemberId = getCurrentUserMemberId(getState())
        // The tick counts as done when the instance already is as wished: with `completed` false,
        // an empty `completedAt` matches. An instance that isn't in the store gives `undefined`,
        // so it counts as not yet changed.
        const find = ({taskInstances: {[taskInstanceId]: instance}}: RootState) =>
          instance && !!instance.completedAt === completed ? instance : undefined
        const send = async () => {
          const {data} = await apiClient.put(path`task-instances/${taskInstanceId}`, {completed})
          return requireRecord<TaskInstance>(data, 'taskInstanceId')
        }
        // The wished state is part of the name, so ticking "i1" off ("true i1") and taking it back
        // ("false i1") are two different changes.
        return dispatch(changeTasks({name: `${completed} ${taskInstanceId}`, childMemberId, find}, send))
      },
      asPayload,
    )
