import {AccessibilityInfo, Platform} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {object, string} from 'yup'
import {createFormStore} from '@/core/form/createFormStore'
import {Form} from '@/core/form/Form'
import {ZuntoInput as OlderInput} from '@/onboarding-kit/organisms/ZuntoInput'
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

test.each([
  ['this', ZuntoInput],
  ['the older', OlderInput],
])('an iPhone, which knows no live regions, says what is wrong with a field of %s kit', (_, Input) => {
  jest.useFakeTimers()
  const system = jest.replaceProperty(Platform, 'OS', 'ios')
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue()
  const schema = object({name: string().required('Name is required')})
  render(
    <Form form={createFormStore({initialValues: {name: ''}, schema, validateOnMount: true})}>
      <Input name="name" label="Name" />
    </Form>,
  )
  expect(say).not.toHaveBeenCalled()
  fireEvent(screen.getByLabelText('Name'), 'blur', {})
  expect(say.mock.calls).toEqual([['Name is required', {queue: true}]])
  expect(screen.getByLabelText('Name').props.accessibilityHint).toBe('Name is required')
  say.mockRestore()
  system.restore()
  jest.useRealTimers()
})
