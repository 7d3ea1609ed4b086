/*
 * Signs a member in over a fake line that answers the login and nothing else, and checks that the
 * store is filled from that one answer.
 */
import {createAppStore} from '../store'
import {loginUser} from './actions'

const user = {
  memberId: 'noah',
  userType: 'Child',
  registrationStatus: 'activated',
  firstName: 'Noah',
  card: {accountId: 'card', balance: '1,234.56'},
}

test('a line that goes silent after the password was accepted holds nobody up for long', async () => {
  jest.useFakeTimers()
  globalThis.fetch = async (address) => {
    if (String(address).endsWith('/users/login'))
      return Response.json({user, accessToken: 'access', refreshToken: 'refresh', sessionId: 'session'})
    return new Promise(() => {})
  }
  const {store} = createAppStore()
  void store.dispatch(loginUser({username: 'noah@zunto.example', password: 'Zunto2026!'}))
  // The configuration and the family each use up their eight seconds, one after the other, and the
  // card follows.
  await jest.advanceTimersByTimeAsync(35_000)
  const {currentUser, cards, members} = store.getState()
  expect(currentUser.memberId).toBe('noah')
  expect(members.noah.firstName).toBe('Noah')
  expect(cards.card.balance?.toFixed()).toBe('1234.56')
})
