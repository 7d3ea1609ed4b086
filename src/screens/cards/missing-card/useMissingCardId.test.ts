/*
 * Checks the order in which useMissingCardId picks a card: form data, then a frozen card, then the
 * first one, then an empty id.
 */
import {renderHook} from '@testing-library/react-native'
import {storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {useMissingCardId} from './useMissingCardId'

// A row without a fourth value expects the locked id itself. 'lockedNow' isn't in the store, so
// form data wins without a lookup; in the second row 'old' wins though 'onItsWay' comes first.
test.each([
  ['the one that was locked on the way', {onItsWay: 'ORDERED', old: 'FROZEN'}, 'lockedNow'],
  ['the one that was locked before', {onItsWay: 'ORDERED', old: 'FROZEN'}, undefined, 'old'],
  ['the one that never arrived', {onItsWay: 'ORDERED'}, undefined, 'onItsWay'],
  ['none when the child has none', {}, undefined, ''],
])('the missing card is %s', (_, statuses, lockedCardId, expected = lockedCardId) => {
  const cards = Object.entries(statuses).map(([physicalCardId, physicalCardStatus]) => [
    physicalCardId,
    {physicalCardId, physicalCardStatus},
  ])
  // Members hold only card ids, and the cards come separately, keyed by id.
  const store = storeAfter(
    {
      type: 'MEMBERS/SET_MEMBERS',
      payload: {noah: {memberId: 'noah', physicalCards: Object.keys(statuses)}},
    },
    {type: 'PHYSICAL_CARDS/SET_PHYSICAL_CARDS', payload: Object.fromEntries(cards)},
  )
  const {result} = renderHook(() => useMissingCardId({memberId: 'noah', formData: {lockedCardId}}), {
    wrapper: storeWrapper(store),
  })
  expect(result.current).toBe(expected)
})
