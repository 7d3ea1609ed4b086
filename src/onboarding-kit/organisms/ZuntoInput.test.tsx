/*
 * Checks the way between a form's store and its fields in both directions, including when an error
 * shows and when spaces are trimmed.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {object, string} from 'yup'
import {createFormStore} from '@/core/form/createFormStore'
import {Form} from '@/core/form/Form'
import {ZuntoInput} from './ZuntoInput'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the field shows and keeps what the form holds, and corrections reach the form', () => {
  const schema = object({name: string().min(2, 'Too short')})
  // `nickName` has no starting value, to show that a field doesn't write to the form by being
  // mounted.
  const form = createFormStore<{name?: string; nickName?: string}>({initialValues: {name: 'Ann'}, schema})
  render(
    <Form form={form}>
      <ZuntoInput name={form.name('name')} label="First name" trimWhiteSpace error={undefined} />
      <ZuntoInput name={form.name('nickName')} label="Nickname" />
    </Form>,
  )
  const field = screen.getByLabelText('First name')
  expect(field.props.value).toBe('Ann')
  // An empty string for `nickName` would fail here.
  expect(form.getState().values).toEqual({name: 'Ann'})

  // The last text is one letter, below the minimum of two, yet the error waits until the field is
  // left.
  for (const text of ['Anna', 'Ann', 'A']) fireEvent.changeText(field, text)
  expect(form.getState().values.name).toBe('A')
  expect(screen.queryByText('Too short')).toBeNull()
  fireEvent(field, 'blur', {})
  expect(screen.getByText('Too short')).toBeTruthy()
  // Blur trims before the form is read, so ' Bo ' ends as 'Bo'.
  fireEvent.changeText(field, ' Bo ')
  fireEvent(field, 'blur', {})
  expect(form.getState().values).toEqual({name: 'Bo'})
})
