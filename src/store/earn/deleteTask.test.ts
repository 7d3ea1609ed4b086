/*
 * Checks what deleting a task does to the store: its payout in the child's active week goes
 * together with the instances, while an earlier payout and the template remain. The state is built
 * with set actions, one deletion is dispatched, and the maps are compared.
 */
import {UserType} from '../members/types'
import {storeAfter} from '../testing/renderWithStore'
import {deleteTaskByTaskTemplateId} from './taskActions'

test('a deleted task leaves the active week and stays readable for past ones', () => {
  globalThis.fetch = jest.fn(async () => new Response('[]'))
  const payout = (taskPayoutId: string, taskTemplate: string, instance: string) => ({
    [taskPayoutId]: {taskPayoutId, taskTemplate, taskInstances: [instance]},
  })
  // Two payouts share template t, but only p1 is among the child's active ones; p2 is active under
  // another template. So p1 and its instance i1 alone have to go.
  const taskPayouts = {
    ...payout('past', 't', 'i0'),
    ...payout('p1', 't', 'i1'),
    ...payout('p2', 'other', 'i2'),
  }
  const instance = (taskInstanceId: string) => ({[taskInstanceId]: {taskInstanceId}})
  const taskInstances = {...instance('i0'), ...instance('i1'), ...instance('i2')}
  const taskTemplates = {t: {taskTemplateId: 't', name: 'Walk the dog'}}
  const kid = {memberId: 'kid', userType: UserType.Child, activeTaskPayouts: ['p1', 'p2']}
  const store = storeAfter(
    {type: 'MEMBERS/SET_MEMBERS', payload: {kid}},
    {type: 'TASK_PAYOUTS/SET_TASK_PAYOUTS', payload: {taskPayouts}},
    {type: 'TASK_INSTANCES/SET_TASK_INSTANCES', payload: {taskInstances}},
    {type: 'TASK_TEMPLATES/SET_TASK_TEMPLATES', payload: {taskTemplates}},
  )

  store.dispatch(deleteTaskByTaskTemplateId({childMemberId: 'kid', taskTemplateId: 't'}))

  // Nothing is awaited before this, so the deletion must show before the request is answered.
  const state = store.getState()
  expect(state.members.kid.activeTaskPayouts).toEqual(['p2'])
  expect(Object.keys(state.taskPayouts)).toEqual(['past', 'p2'])
  expect(Object.keys(state.taskInstances)).toEqual(['i0', 'i2'])
  expect(state.taskTemplates.t).toEqual({
    ...taskTemplates.t,
    deletedAt: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\dZ$/),
  })
})
