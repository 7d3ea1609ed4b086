import {render, type RenderAPI} from '@testing-library/react-native'
import {Text} from 'react-native'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {getLoadErrorModalProps} from './bank/loadErrors'
import {createInteracLoadRequestErrorModalParams} from './interac/requestErrors'
import {cancelErrors} from './pending-request/cancelErrors'
import {resultOfFailure} from './pending-request/ConfirmCancelResult'

type Tree = ReturnType<RenderAPI['toJSON']> | string

const textOf = (tree: Tree): string => {
  if (!tree || typeof tree === 'string') return tree ?? ''
  return Array.isArray(tree) ? tree.map(textOf).join('') : (tree.children ?? []).map(textOf).join('')
}

const read = ({title, body, button}: ErrorModalContent) => {
  button.onPress?.()
  return [title, textOf(render(<Text>{body}</Text>).toJSON())]
}

test.each([
  [
    {type: 'DAILY_MONETARY_LIMIT', amountRequested: 200, amountLoaded: 400, limit: 500},
    'Amount Exceeds Daily Limit',
    'You’ve exceeded your $500.00 daily load limit by $100.00.',
    false,
  ],
  [
    {type: 'DAILY_MONETARY_LIMIT', amountRequested: 1, amountLoaded: '500.00', limit: 500},
    'Daily Limit Reached',
    'You’ve reached your $500.00 daily load limit.',
    true,
  ],
  [{type: 'MONTHLY_TRANSACTION_LIMIT', limit: 10}, 'Monthly Limit Reached', '10 loads per month.', true],
  [
    {type: 'PARENT_CARD_MAX_BALANCE', currentBalance: 900, amountRequested: '200.10', limit: 1000},
    'Amount Exceeds Account Limit',
    'by $100.10.',
    false,
  ],
  [new Error('offline'), 'Uh oh!', 'Looks like something went wrong.', false],
])('a money request refused with %j', (error, title, text, leadsHome) => {
  const goHome = jest.fn()
  const [shownTitle, shownText] = read(createInteracLoadRequestErrorModalParams(error, goHome))
  expect(shownTitle).toBe(title)
  expect(shownText).toContain(text)
  expect(goHome).toHaveBeenCalledTimes(leadsHome ? 1 : 0)
})

test.each([
  [
    {type: 'DAILY_MONETARY_LIMIT', amountRequested: 500, amountLoaded: '2700.50', limit: 3000},
    'Amount exceeds daily limit',
    'You’ve exceeded your $3,000 daily load limit by $200.50.',
    'back',
  ],
  [
    {type: 'MONTHLY_TRANSACTION_LIMIT', limit: 10},
    'Monthly Limit Reached',
    '10 loads per month. Please wait until the 1st',
    'leave',
  ],
  [
    {type: 'DAILY_MONETARY_LIMIT', amountRequested: 500, limit: 3000},
    'Sorry',
    'currently unavailable',
    'leave',
  ],
  [undefined, 'Sorry', 'currently unavailable', 'leave'],
])('money from the bank refused with %j', (error, title, text, way) => {
  const ways = {leave: jest.fn(), back: jest.fn()}
  const [shownTitle, shownText] = read(getLoadErrorModalProps(error, ways.leave, ways.back))
  expect(shownTitle).toBe(title)
  expect(shownText).toContain(text)
  expect([ways.leave.mock.calls.length, ways.back.mock.calls.length]).toEqual(
    way === 'leave' ? [1, 0] : [0, 1],
  )
})

test.each([
  [400, /^We could not cancel your Interac e.Transfer request\./],
  [409, /because the recipient has already accepted\.$/],
])('a cancellation that ended with %s', (status, text) => {
  const result = resultOfFailure(status === 409 ? {type: 'REQUEST_ALREADY_COMPLETE'} : undefined)
  expect(textOf(render(<Text>{cancelErrors[result]?.body}</Text>).toJSON())).toMatch(text)
})
