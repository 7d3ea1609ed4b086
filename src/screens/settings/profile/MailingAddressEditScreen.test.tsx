/*
 * Runs the mailing address screen with routing, modals and the submit button mocked, and checks
 * where each ending leads. The mocks record into shared arrays: mockSteps takes closing and
 * opening in the order they happen, mockOpened takes the component of each modal. Their names
 * begin with "mock" because Jest hoists the factories and lets them refer only to outer variables
 * named so.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import type {SubmitButton} from '@/components/SubmitButton'
import {MailingAddressConfirmedModal} from '@/overlays/route-modal-contents/MailingAddressConfirmedModal'
import {renderWithStore} from '@/store/testing/renderWithStore'
import {MailingAddressEditScreen} from './MailingAddressEditScreen'

let mockParams = {}
const mockSteps: string[] = []
const mockOpened: unknown[] = []
jest.mock('@/routing/screen', () => ({
  useScreenParams: () => mockParams,
  useBeforeRemove: () => {},
  useCloseScreen: () => () => mockSteps.push('back'),
}))
jest.mock('@/overlays/route-modal/useModal', () => ({
  useModal: ({name}: {name: string}) => ({
    openModal: ({component}: {component: {type: unknown}}) => {
      mockSteps.push(name)
      mockOpened.push(component.type)
    },
    closeModal: () => {},
  }),
}))
jest.mock('@/components/SubmitButton', () => {
  const {Text} = jest.requireActual('react-native')
  return {
    SubmitButton: ({onDone, onRefused}: Parameters<typeof SubmitButton>[0]) => (
      <>
        <Text onPress={onDone}>saved</Text>
        <Text onPress={onRefused}>refused</Text>
      </>
    ),
  }
})

test.each([
  [{}, 'saved', ['back']],
  [{teach: true}, 'refused', ['back']],
  [{teach: true}, 'saved', ['back', 'MailingAddressEditModal']],
])('opened with %p, an address that is %s leads to %p', (params, end, steps) => {
  // The arrays live for the whole module, so each case empties them, or the steps of the case
  // before would count too.
  mockParams = params
  mockSteps.length = 0
  mockOpened.length = 0
  renderWithStore(<MailingAddressEditScreen />)
  fireEvent.press(screen.getByText(end))
  expect(mockSteps).toEqual(steps)
  // More than one step means that a modal followed the closing.
  expect(mockOpened).toEqual(steps.length > 1 ? [MailingAddressConfirmedModal] : [])
})
