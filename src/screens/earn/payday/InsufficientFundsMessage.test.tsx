/*
 * Renders the warning over a store with a wallet balance and three upcoming payments, and checks
 * its text and its absence.
 */
import {screen} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import {setCardBalance} from '@/store/cards/setters'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {InsufficientFundsMessage} from './InsufficientFundsMessage'

afterEach(() => jest.useRealTimers())

const show = (balance: string) => {
  // The clock stands on a Saturday, so the coming Friday is the 15th.
  jest.useFakeTimers({now: new Date('2024-03-09T10:00:00'), doNotFake: ['nextTick', 'setImmediate']})
  // The first two make up this week's 27.50, the undated one included; the 40.00 falls a week
  // later and doesn't count.
  const upcomingPayments = [
    {amount: '15.00', postedDate: '2024-03-16T00:00:00.000Z'},
    {amount: 12.5},
    {amount: '40.00', postedDate: '2024-03-23T00:00:00.000Z'},
  ]
  renderWithStore(
    <InsufficientFundsMessage />,
    storeAfter(
      ...signedInAs({memberId: 'mom', userType: 'Parent', card: 'wallet'}),
      setCardBalance({accountId: 'wallet', newBalance: new Decimal(balance)}),
      {type: 'UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS_SUCCESS', upcomingPayments},
    ),
  )
}

test('names the missing amount and the coming Friday', () => {
  show('20.00')
  expect(
    screen.getByText(
      "You don't have enough funds in your Zunto Wallet for this week's payout. Add $7.50 by Friday, March 15 to ensure a successful payout.",
    ),
  ).toBeTruthy()
})

// 27.50 less 27.50 leaves zero, which is not a shortfall.
test('a wallet that holds just enough for the next pay day needs no warning', () => {
  show('27.50')
  expect(screen.toJSON()).toBeNull()
})
