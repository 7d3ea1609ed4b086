import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {createFormStore} from '@/core/form/createFormStore'
import {Form} from '@/core/form/Form'
import {ZuntoInput} from './ZuntoInput'

test('the blank that a phone’s keyboard adds to a name goes, whether the field is left or not', async () => {
  const onSubmit = jest.fn()
  const form = createFormStore({initialValues: {name: ''}, onSubmit})
  render(
    <Form form={form}>
      <ZuntoInput name="name" label="Name" trimWhiteSpace />
    </Form>,
  )
  const field = screen.getByLabelText('Name')
  fireEvent.changeText(field, 'Leo ')
  await act(() => form.submit())
  expect(onSubmit).toHaveBeenLastCalledWith({name: 'Leo'})

  fireEvent.changeText(field, 'Lion ')
  fireEvent(field, 'blur')
  expect(form.getState().values).toEqual({name: 'Lion'})
})
