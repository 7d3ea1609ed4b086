/*
 * Renders the connected card from a store filled by a signed-in parent and one child, and checks
 * what a screen reader is told.
 */
import {screen} from '@testing-library/react-native'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {ChildConnectedCard} from './ChildConnectedCard'

const parent = {memberId: 'claire', userType: 'Parent'} as const
const child = {
  memberId: 'noah',
  userType: 'Child',
  firstName: 'Noah',
  registrationStatus: 'activated',
} as const

// An empty list is a known count of 0, while a missing one must stay unknown and leave the number
// out of the label.
test.each([
  ['fetched', [], 'Tasks: 0'],
  ['missing', undefined, 'Tasks'],
])('tasks that are %s', (_name, activeTaskPayouts, label) => {
  const store = storeAfter(...signedInAs(parent, {...child, activeTaskPayouts}))
  renderWithStore(<ChildConnectedCard childMemberId="noah" index={0} />, store)
  expect(screen.getByLabelText(/^Tasks/).props.accessibilityLabel).toBe(label)
})

test('on a phone each button says whose card it is for: an iPhone skips the name of the group', () => {
  const store = storeAfter(...signedInAs(parent, child))
  renderWithStore(<ChildConnectedCard childMemberId="noah" index={0} />, store)
  const labels = screen.getAllByRole('button').map(({props}) => props.accessibilityLabel)
  // With no buttons at all, the filter below would find nothing to complain about and pass.
  expect(labels.length).toBeGreaterThan(1)
  expect(labels.filter((label) => !label.includes('Noah'))).toEqual([])
})
