import {render, screen} from '@testing-library/react-native'
import type {ReactTestRendererJSON} from 'react-test-renderer'
import {Text} from 'react-native'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {getErrorProps as toChild} from './toChild'
import {getErrorProps as toParent} from './toParent'

type Node = ReactTestRendererJSON | ReactTestRendererJSON[] | string | null

const textOf = (node: Node): string => {
  if (typeof node === 'string') return node
  return (Array.isArray(node) ? node : (node?.children ?? [])).map(textOf).join('')
}

const read = ({title, body, button}: ErrorModalContent) => {
  render(<Text>{body}</Text>)
  return [title, textOf(screen.toJSON()), button.label]
}

const money = {limit: 100, exceededAmount: '20.5'}
const unavailable = [
  'Sorry',
  'This service is currently unavailable. We apologize for any inconvenience this has caused. Please check back in later.',
  'Close',
]
const notUs = [
  'Oops',
  'It’s not you, it’s us. Please try sending money to your parent again.',
  'Back to Settings',
]

test.each([
  [
    {type: 'CHILD_CARD_MAX_BALANCE', limit: 100, currentBalance: '90.50', amountRequested: 30},
    [
      'Amount Exceeds Account Limit',
      "Your child can only have $100.00 in their Zunto wallet. The amount you're trying to add exceeds that by $20.50. Please try again.",
      'Back',
    ],
  ],
  [
    {type: 'PARENT_DAILY_MONETARY_TRANSFER_LIMIT', ...money},
    [
      'Amount Exceeds Daily Limit',
      "The amount you've entered exceeds your daily transfer limit of $100.00 by $20.50. Please adjust your amount.",
      'Close',
    ],
  ],
  [
    {type: 'MONTHLY_OCCURRENCE_TRANSFER_LIMIT', limit: 3},
    [
      'Monthly Transfer Limit Reached',
      "You've reached your limit of 3 transfers per month. Please wait until the 1st of next month to make a transfer.",
      'Back to Home',
    ],
  ],
  [{type: 'CHILD_CARD_MAX_BALANCE', limit: 100, amountRequested: 30}, unavailable],
  [{type: 'CHILD_DAILY_MONETARY_TRANSFER_LIMIT', ...money}, unavailable],
  [{type: 'DAILY_MONETARY_TRANSFER_LIMIT', limit: 0}, unavailable],
  [undefined, unavailable],
])('a parent’s transfer refused with %j', (error, content) => expect(read(toChild(error))).toEqual(content))

test.each([
  [
    {type: 'CHILD_DAILY_MONETARY_TRANSFER_LIMIT', ...money},
    [
      'Amount is Over Your Daily Limit',
      "You can't send your parent more than $100.00 per day. The amount you've entered is $20.50 more than that. Please edit the amount.",
      'Back',
    ],
  ],
  [
    {type: 'CHILD_MONTHLY_MONETARY_TRANSFER_LIMIT', ...money},
    [
      'Amount is Over Your Monthly Limit',
      "You can't send your parent more than $100.00 per month. The amount you've entered is $20.50 more than that. Please edit your amount.",
      'Back',
    ],
  ],
  [
    {type: 'CHILD_DAILY_OCCURRENCE_TRANSFER_LIMIT', limit: 3},
    [
      'Daily Transfer Limit Reached',
      'You’ve reached your limit of sending 3 per day to your parent. Please wait until tomorrow to transfer more money to your parent.',
      'Back to Home',
    ],
  ],
  [{type: 'CHILD_CARD_MIN_BALANCE'}, notUs],
  [{type: 'PARENT_DAILY_MONETARY_TRANSFER_LIMIT', ...money}, notUs],
  [undefined, notUs],
])('a child’s transfer refused with %j', (error, content) =>
  expect(read(toParent(error, () => {}))).toEqual(content),
)

test('a child who has less than the phone knew gets the true balance, even of nothing', () => {
  const onBack = jest.fn()
  toParent({type: 'CHILD_CARD_MIN_BALANCE', currentBalance: 0}, onBack).button.onPress?.()
  expect(onBack.mock.calls[0][0].toFixed()).toBe('0')
})
