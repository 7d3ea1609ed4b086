/*
 * Turns nested back-end answers about payouts into flat maps of records keyed by id. The schemas
 * tell `normalise` which fields hold records of their own, and `normaliseEarn` runs it and makes
 * sure that no map is absent. It then has `placeInstances` copy onto the instances what only their
 * payout knows.
 */
import {normalise, type EntitySchema} from '../normalise'
import {
  RepeatSchedule,
  type Allowance,
  type PayoutChildResult,
  type TaskInstance,
  type TaskPayout,
  type TaskTemplate,
} from './types'

const allowanceSchema: EntitySchema = {name: 'allowances', idKey: 'allowanceId'}

export const taskPayoutSchema: EntitySchema = {
  name: 'taskPayouts',
  idKey: 'taskPayoutId',
  nested: {
    taskTemplate: {name: 'taskTemplates', idKey: 'taskTemplateId'},
    taskInstances: {name: 'taskInstances', idKey: 'taskInstanceId'},
  },
  // `placeInstances` and the week selectors loop over this list unchecked, so a payout that comes
  // without one gets an empty list.
  shape: (payout) => ({...payout, taskInstances: payout.taskInstances ?? []}),
}

export const payoutChildResultSchema: EntitySchema = {
  name: 'payoutChildResults',
  idKey: 'payoutChildResultId',
  nested: {
    allowance: allowanceSchema,
    completedTaskPayouts: taskPayoutSchema,
    incompletedTaskPayouts: taskPayoutSchema,
  },
}

interface EarnMaps {
  allowances: Record<string, Allowance>
  taskTemplates: Record<string, TaskTemplate>
  taskPayouts: Record<string, TaskPayout>
  taskInstances: Record<string, TaskInstance>
  payoutChildResults: Record<string, PayoutChildResult>
}

/** Tells every instance which payout and task it belongs to, and its place among the week's. */
const placeInstances = ({taskPayouts, taskTemplates, taskInstances}: EarnMaps) => {
  const placed = {...taskInstances}
  for (const {taskPayoutId, taskTemplate, taskInstances: ids} of Object.values(taskPayouts)) {
    // A template that isn't in the answer counts as a repeating one, so its instances get a
    // position.
    const isOnce = taskTemplates[taskTemplate]?.repeatSchedule === RepeatSchedule.ONCE
    ids.forEach((id, index) => {
      // With three ids the second gets "2 of 3". For a one-off task `false` is spread, which adds
      // no field.
      placed[id] = {
        ...placed[id],
        taskPayoutId,
        taskTemplateId: taskTemplate,
        ...(!isOnce && {position: `${index + 1} of ${ids.length}`}),
      }
    })
  }
  return placed
}

/** Takes an answer with payouts apart into the earn slices' maps. */
export const normaliseEarn = (answer: unknown, schema: EntitySchema) => {
  const {result, entities} = normalise<EarnMaps>(answer, schema)
  // The empty maps come first, so `entities` replaces those it has. Without them an answer with no
  // payouts would make `Object.values` throw.
  const maps: EarnMaps = {
    allowances: {},
    taskTemplates: {},
    taskPayouts: {},
    taskInstances: {},
    payoutChildResults: {},
    ...entities,
  }
  return {...maps, taskInstances: placeInstances(maps), result}
}
