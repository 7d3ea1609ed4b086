/*
 * Checks what CardStatus says aloud when its status changes. The announcement is replaced by a
 * spy, so the test can read the calls.
 */
import {AccessibilityInfo} from 'react-native'
import {screen} from '@testing-library/react-native'
import {renderWithStore} from '@/store/testing/renderWithStore'
import {CardStatus} from './CardStatus'

test('it is said that a card has been locked, and nothing while it stays as it is', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue()
  const card = (status: 'ACTIVE' | 'FROZEN') => (
    <CardStatus cardId="digital" cardHolderId="noah" type="DIGITAL" status={status} />
  )
  renderWithStore(card('ACTIVE'))
  // Same status again: neither mounting nor a plain re-render may speak.
  screen.rerender(card('ACTIVE'))
  expect(say).not.toHaveBeenCalled()
  screen.rerender(card('FROZEN'))
  // One call in all, with the status in lower case after the name.
  expect(say.mock.calls).toEqual([['Digital Card, locked', {queue: true}]])
})
