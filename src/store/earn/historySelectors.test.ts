/*
 * Builds one child's history from a fixed day and checks each past week against its own result.
 * The data holds ids that lead nowhere, a repeated id and a week without a result, none of which
 * may shift or break the others.
 */
import {UserType} from '../members/types'
import {storeAfter} from '../testing/renderWithStore'
import {selectHistoryEarnScreenData} from './historySelectors'

afterEach(() => jest.useRealTimers())

test('every past pay day shows its own result, also after the clocks have changed', () => {
  // From Wednesday 18 March the next pay day is the 21st, so the past ones are 14 March, 7 March
  // and 28 February. 21 February lies before the child's arrival on the 25th and ends the list.
  jest.useFakeTimers({now: new Date('2026-03-18T12:00:00'), doNotFake: ['nextTick', 'setImmediate']})
  const payout = (taskPayoutId: string, payoutAmount: string, taskInstances: string[]) => ({
    [taskPayoutId]: {taskPayoutId, payoutAmount, taskInstances},
  })
  const kid = {
    memberId: 'kid',
    userType: UserType.Child,
    createdAt: '2026-02-25T12:00:00Z',
    payoutChildResultIds: ['march14', 'unknown', 'february28', 'march14'],
  }
  const old = {allowanceId: 'old', payoutAmount: '8.10'}
  const taskPayouts = {...payout('done', '2.20', ['a', 'b']), ...payout('undone', '1.50', ['c'])}
  const payoutChildResults = {
    march14: {
      createdAt: '2026-03-14T08:00:00Z',
      allowance: 'old',
      completedTaskPayouts: ['done', 'gone'],
      incompletedTaskPayouts: ['undone'],
    },
    february28: {createdAt: '2026-02-28T08:00:00Z', reason: 'PARENT_CARD_MIN_BALANCE'},
  }
  const store = storeAfter(
    {type: 'MEMBERS/SET_MEMBERS', payload: {kid}},
    {type: 'ALLOWANCES/ADD_CHILD_ALLOWANCE', payload: {old}},
    {type: 'TASK_PAYOUTS/SET_TASK_PAYOUTS', payload: {taskPayouts}},
    {
      type: 'PAYOUT_CHILD_RESULTS/GET_PAYOUT_CHILD_RESULTS_FOR_PREVIOUS_PAYOUT_DATE_SUCCESS',
      payload: {payoutChildResults},
    },
  )

  const weeks = selectHistoryEarnScreenData(store.getState(), 'kid')
  // The round trip turns Decimals into text, "8.10" into "8.1", and drops fields that are
  // undefined.
  const shown = JSON.parse(JSON.stringify(weeks)) as object[]
  // The total is 2.20 + 1.50 = 3.7; the payout 'gone' adds nothing.
  expect(shown).toEqual([
    {
      allowancePayoutAmount: '8.1',
      completedTaskPayoutAmount: '2.2',
      totalTaskPayoutAmount: '3.7',
      doneTaskInstanceIds: ['a', 'b'],
      incompleteTaskInstanceIds: ['c'],
    },
    {},
    expect.objectContaining({allowancePayoutAmount: '0', reason: 'PARENT_CARD_MIN_BALANCE'}),
  ])
})
