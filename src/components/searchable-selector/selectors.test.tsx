/*
 * Drives both selectors together through a real form store, as a user would: by the roles and
 * names of what is on screen. Screen keeps the selections and feeds them back, while the reported
 * mock records what onChange was given. Each test starts with a fresh store and a cleared mock.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'
import {array, object} from 'yup'
import {createFormStore, type FormStore} from '@/core/form/createFormStore'
import {Form} from '@/core/form/Form'
import {ModalContext} from '@/overlays/modal-slot/ModalContext'
import {ZuntoSearchableMultiSelector} from './ZuntoSearchableMultiSelector'
import {ZuntoSearchableSelector} from './ZuntoSearchableSelector'

// Their glyphs load after the test has ended.
jest.mock('@expo/vector-icons/Entypo', () => 'Icon')

const items = ['Canada', 'Mexico', 'Other'].map((label, id) => ({id, label}))
type Item = (typeof items)[number]

interface Choices {
  countries?: Item[]
  job?: Item
}

let form: FormStore<Choices>
const reported = jest.fn()

beforeEach(() => {
  // Only countries has a rule, so job can stay empty without an error.
  const schema = object({countries: array().min(1, 'Choose a country')})
  form = createFormStore<Choices>({initialValues: {}, schema})
  reported.mockClear()
})

const Screen = () => {
  const [countries, setCountries] = useState<readonly Item[]>([])
  const [job, setJob] = useState<Item>()
  // The comma after Choice keeps the parser from taking the type parameter for a JSX tag.
  const report =
    <Choice,>(keep: (choice: Choice) => void) =>
    (choice: Choice) => {
      reported(choice)
      keep(choice)
    }
  return (
    <Form form={form}>
      <ZuntoSearchableMultiSelector
        name={form.name('countries')}
        label="Countries"
        items={items}
        selected={countries}
        onChange={report(setCountries)}
      />
      <ZuntoSearchableSelector
        name={form.name('job')}
        label="Job"
        items={items}
        selected={job}
        onChange={report(setJob)}
      />
    </Form>
  )
}

const press = (role: 'button' | 'checkbox' | 'radio', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, {name}))

test('every change of several choices counts, taking the last one back too', () => {
  render(<Screen />)
  press('button', 'Countries')
  press('button', 'Close')
  // Closing validates but touches nothing, so no error would show; the empty first selection isn't
  // committed either.
  expect(form.getState().touched).toEqual({})
  expect(reported).not.toHaveBeenCalled()

  press('button', 'Countries')
  press('checkbox', 'Mexico')
  press('checkbox', 'Canada')
  // In the order of the presses, not of the list.
  expect(form.getState().values.countries).toEqual([items[1], items[0]])
  press('checkbox', 'Mexico')
  press('checkbox', 'Canada')
  expect(form.getState().values.countries).toEqual([])
  expect(reported).toHaveBeenLastCalledWith([])
  press('button', 'Close')
  // Shows because the choices touched the field and closing validated the empty array.
  expect(screen.getByText('Choose a country')).toBeOnTheScreen()
})

test('a single choice is kept whole and closes the list; the same one again changes nothing', () => {
  render(<Screen />)
  press('button', 'Job')
  press('radio', 'Mexico')
  expect(form.getState().values.job).toBe(items[1])
  expect(screen.queryByRole('radio')).toBeNull()
  // The field's accessible name now includes the choice.
  press('button', 'Job, Mexico')
  press('radio', 'Mexico')
  expect(screen.queryByRole('radio')).toBeNull()
  // Two presses, one report: the second met the item already chosen.
  expect(reported.mock.calls).toEqual([[items[1]]])
})

test('a message closes the list, which would keep it waiting on an iPhone', () => {
  // Given straight to the context, so the test can switch isModalOpen itself; the rerender keeps
  // Screen mounted, with its sheet open until the effect closes it.
  const slot = {openModal: jest.fn(), closeModal: jest.fn()}
  const page = (isModalOpen: boolean) => (
    <ModalContext value={{...slot, isModalOpen}}>
      <Screen />
    </ModalContext>
  )
  const {rerender} = render(page(false))
  press('button', 'Job')
  rerender(page(true))
  expect(screen.queryByRole('radio')).toBeNull()
})
