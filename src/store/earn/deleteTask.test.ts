import {createAppStore} from '../store'
import {deleteTaskByTaskTemplateId} from './taskActions'

test('a deleted task leaves the active week and stays readable for past ones', () => {
  globalThis.fetch = jest.fn(async () => new Response('[]'))
  const {store} = createAppStore()
  const payout = (taskPayoutId: string, taskTemplate: string, instance: string) => ({
    [taskPayoutId]: {taskPayoutId, taskTemplate, taskInstances: [instance]},
  })
  const kid = {memberId: 'kid', userType: 'Child', activeTaskPayouts: ['p1', 'p2']}
  store.dispatch({type: 'MEMBERS/SET_MEMBERS', payload: {kid}})
  store.dispatch({
    type: 'TASK_PAYOUTS/SET_TASK_PAYOUTS',
    payload: {
      taskPayouts: {...payout('past', 't', 'i0'), ...payout('p1', 't', 'i1'), ...payout('p2', 'other', 'i2')},
    },
  })
  const instance = (taskInstanceId: string) => ({[taskInstanceId]: {taskInstanceId}})
  store.dispatch({
    type: 'TASK_INSTANCES/SET_TASK_INSTANCES',
    payload: {taskInstances: {...instance('i0'), ...instance('i1'), ...instance('i2')}},
  })
  const taskTemplates = {t: {taskTemplateId: 't', name: 'Walk the dog'}}
  store.dispatch({type: 'TASK_TEMPLATES/SET_TASK_TEMPLATES', payload: {taskTemplates}})

  store.dispatch(deleteTaskByTaskTemplateId({childMemberId: 'kid', taskTemplateId: 't'}))

  const state = store.getState()
  expect(state.members.kid.activeTaskPayouts).toEqual(['p2'])
  expect(Object.keys(state.taskPayouts)).toEqual(['past', 'p2'])
  expect(Object.keys(state.taskInstances)).toEqual(['i0', 'i2'])
  expect(state.taskTemplates.t).toEqual({
    ...taskTemplates.t,
    deletedAt: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\dZ$/),
  })
})
