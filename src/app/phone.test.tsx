import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {runSandbox} from '@/store/contract/runSandbox'
import {setStorageItem} from '@/store/storage/actions'
import {StorageType} from '@/store/storage/types'
import {store} from '@/store/store'
import {Root} from './Root'

// What a phone's shell knows before the script runs.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    frame: {x: 0, y: 0, width: 390, height: 844},
    insets: {top: 47, right: 0, bottom: 34, left: 0},
  },
}))

jest.mock('react-native-branch', () => ({__esModule: true, default: {subscribe: () => () => {}}}))

const {freshWorld} = runSandbox()

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', {name}))

test('the whole application on a phone: start, sign in, lock a child’s card, sign out', async () => {
  const world = freshWorld('family', {
    hasHistory: false,
    children: [{firstName: 'Noah', balance: '60.50'}],
    flags: {PHYSICAL_CARD_FEATURE: false},
  })
  const sent = (call: string) => world.requests.filter(({path}) => path === call).length
  store.dispatch(setStorageItem({key: StorageType.SHOWN_PARENT_HOME_ONBOARDING_INTERSTITIAL, value: true}))

  render(<Root />)
  fireEvent.press(await screen.findByText('Log In'))
  fireEvent.changeText(await screen.findByLabelText('Your Email'), 'claire@zunto.example')
  fireEvent.changeText(screen.getByLabelText('Password'), 'Zunto2026!')
  await press('Log In')

  expect(await screen.findByLabelText('Balance: $60.50')).toBeTruthy()
  await press('Lock card')
  await press('Yes')
  expect(await screen.findByText("Noah's Smart Card is Locked")).toBeTruthy()
  expect(sent('/cards/status')).toBe(1)
  // The dialog stands last.
  fireEvent.press(screen.getAllByRole('button', {name: 'Close'}).at(-1)!)
  await screen.findByText(/Noah's card is locked/)

  await press('Settings')
  await press('Log Out')
  await press('Yes')
  expect(await screen.findByText('Log In')).toBeTruthy()
  await waitFor(() => expect(sent('/users/logout')).toBe(1))
})
