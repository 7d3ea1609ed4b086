/*
 * Renders one row for a child from a prepared store, and checks that the emoji shows whether or
 * not the parent's name can be found.
 */
import {screen} from '@testing-library/react-native'
import {UserType} from '@/store/members/types'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {TransactionSectionListItem} from './TransactionWeekList'

const noah = {memberId: 'noah', userType: UserType.Child}
const mom = {memberId: 'mom', userType: UserType.Parent, firstName: 'Claire', nickName: 'Mom'}

test.each([
  ['whose family is known', [mom], 'by Mom'],
  ['whose family has not come', [], ''],
])('a child %s reads who reacted, if anybody', (_who, family, label) => {
  // Stored under its id, which is all that the transaction below holds of it.
  const reactions = {r1: {reactionId: 'r1', reaction: '😎', reactedByUser: 'mom'}}
  // The reactions come after the sign-in and the family, and are the same in both cases; the
  // family alone differs.
  const store = storeAfter(...signedInAs(noah, ...family), {
    type: 'REACTIONS/SET_REACTIONS',
    payload: {reactions},
  })
  const transaction = {
    transactionId: 't1',
    description: 'Book shop',
    amount: -5,
    postedDate: '2026-03-05',
    transactionType: 'PURCHASE',
    reactions: ['r1'],
  }
  renderWithStore(
    <TransactionSectionListItem
      transaction={transaction}
      isInLastSection
      isLastItem
      userType={UserType.Child}
    />,
    store,
  )
  expect(screen.getByText('😎')).toBeTruthy()
  // Without a family no text begins with "by ", so the query gives null and the fallback stands
  // for the missing label.
  expect(screen.queryByText(/^by /)?.props.children ?? '').toBe(label)
})
