/*
 * Renders the lock notice for a signed-in child over combinations of digital and physical card
 * states. Each row gives the digital status, the physical statuses and the expected text, where
 * undefined means that nothing is rendered.
 */
import {screen} from '@testing-library/react-native'
import type {CardStatus} from '@/store/cards/types'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {CardLockInfoMessage} from './CardLockInfoMessage'

const ALL = 'Your card(s) have been locked and you cannot use them for purchases or receive any money.'
const DIGITAL = 'Your digital card has been locked, but you can continue to use your physical card.'
const PHYSICAL = 'Your physical card has been locked, but you can continue to use your digital card.'

// One usable physical card is enough to suppress the physical notice: ACTIVE and FROZEN give
// nothing, two FROZEN give the text.
test.each<[CardStatus, CardStatus[] | undefined, string | undefined]>([
  ['ACTIVE', [], undefined],
  ['ACTIVE', ['ACTIVE', 'FROZEN'], undefined],
  ['ACTIVE', ['FROZEN', 'FROZEN'], PHYSICAL],
  ['CANCELLED', ['ACTIVE'], DIGITAL],
  ['CANCELLED', ['FROZEN'], ALL],
  ['CANCELLED', [], ALL],
  ['CANCELLED', undefined, ALL],
])('a digital card %s with physical ones %p', (status, physicalStatuses, message) => {
  // Ids come from the position, so two statuses give p0 and p1 here and in the payload. An
  // undefined list stays undefined, unlike an empty one.
  const physicalCards = physicalStatuses?.map((_, index) => `p${index}`)
  const payload = Object.fromEntries(
    (physicalStatuses ?? []).map((physicalCardStatus, index) => [`p${index}`, {physicalCardStatus}]),
  )
  renderWithStore(
    <CardLockInfoMessage />,
    storeAfter(
      ...signedInAs({memberId: 'kid', userType: 'Child', card: 'digital', physicalCards}),
      {type: 'CARDS/SET_CARDS', payload: {digital: {accountId: 'digital', status}}},
      {type: 'PHYSICAL_CARDS/SET_PHYSICAL_CARDS', payload},
    ),
  )
  if (message) expect(screen.getByText(message)).toBeTruthy()
  else expect(screen.toJSON()).toBeNull()
})
