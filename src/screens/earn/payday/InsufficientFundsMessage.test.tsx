import {render} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import {Provider} from 'react-redux'
import {createAppStore} from '@/store/store'
import {InsufficientFundsMessage} from './InsufficientFundsMessage'

afterEach(() => jest.useRealTimers())

const show = async (balance: string) => {
  jest.useFakeTimers({now: new Date('2024-03-09T10:00:00'), doNotFake: ['nextTick', 'setImmediate']})
  const {store} = createAppStore()
  const mom = {memberId: 'mom', userType: 'Parent', card: 'wallet'}
  store.dispatch({type: 'MEMBERS/SET_MEMBERS', payload: {mom}})
  store.dispatch({type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload: {memberId: 'mom', userType: 'Parent'}})
  store.dispatch({
    type: 'CARDS/SET_CARD_BALANCE',
    payload: {accountId: 'wallet', newBalance: new Decimal(balance)},
  })
  const upcomingPayments = [{amount: '15.00'}, {amount: 12.5}]
  store.dispatch({type: 'UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS_SUCCESS', upcomingPayments})
  return render(
    <Provider store={store as never}>
      <InsufficientFundsMessage />
    </Provider>,
  )
}

test('names the missing amount and the coming Friday', async () => {
  const screen = await show('20.00')
  expect(
    screen.getByText(
      "You don't have enough funds in your Zunto Wallet for this week's payout. Add $7.50 by Friday, March 15 to ensure a successful payout.",
    ),
  ).toBeTruthy()
})

test('a wallet that holds just enough needs no warning', async () => {
  expect((await show('27.50')).toJSON()).toBeNull()
})
