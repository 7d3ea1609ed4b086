/*
 * Lets a balance change while an older one is still on its way, and expects `updateCardBalance` to
 * ask again instead of storing the outdated answer.
 */
import Decimal from 'decimal.js'
import {setToken} from '../http/tokens'
import {setMembers} from '../members/setters'
import {createAppStore} from '../store'
import {updateCardBalance} from './actions'
import {getBalance} from './selectors'
import {setCardBalance, setCards} from './setters'

test('a balance that was read before money moved is read again', async () => {
  await setToken('access', 'refresh')
  const {store} = createAppStore()
  store.dispatch(setMembers({claire: {memberId: 'claire', card: 'wallet'}} as never))
  store.dispatch(setCards({wallet: {accountId: 'wallet', balance: new Decimal(50)}} as never))
  store.dispatch({type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload: {memberId: 'claire', userType: 'Parent'}})

  let balance = 50
  globalThis.fetch = async () => {
    // Built before the change below, so the first answer still says 50 while the store already
    // holds 30.
    const answer = new Response(JSON.stringify({accountId: 'wallet', balance}))
    if (balance === 50) {
      balance = 30
      store.dispatch(setCardBalance({accountId: 'wallet', newBalance: new Decimal(30)}))
    }
    return answer
  }
  await store.dispatch(updateCardBalance())
  // Storing the first answer would have put 50 back.
  expect(getBalance(store.getState())).toBe(30)
})
