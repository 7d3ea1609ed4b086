/*
 * Dispatches changes that can't be done for the members in the store, and checks that their
 * failures count as refusals. An unknown fate would stand for a deed that may have happened.
 */
import {sendMoney} from '../cards/actions'
import {deleteChildAllowance} from '../earn/allowanceActions'
import {signedInAs, storeAfter} from '../testing/renderWithStore'
import {nobodyToAsk} from './changeOnce'
import {fateOf} from './fate'

test.each([
  ['money of somebody without a card', sendMoney({amount: '5', toMemberId: 'noah', customer: nobodyToAsk})],
  ['the end of an allowance that has gone', deleteChildAllowance('noah')],
])('%s is refused here, and no connection is blamed', async (_, change) => {
  const outcome = await storeAfter(...signedInAs({memberId: 'claire'}, {memberId: 'noah'})).dispatch(change)
  expect(fateOf(!outcome.ok && outcome.failure)).toBe('refused')
})
