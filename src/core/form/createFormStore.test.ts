import {object, ref, string} from 'yup'
import {createFormStore} from './createFormStore'

const schema = object({
  child: object({firstName: string().required('Name it')}),
  password: string().min(3, 'Too short'),
  repeated: string().oneOf([ref('password')], 'Not the same'),
})
const initialValues = {child: {firstName: ''}, password: 'abc', repeated: 'abc'}

test('a change checks every field, and nested errors stand under their dotted path', () => {
  const form = createFormStore({initialValues, schema})
  expect(form.getState().isValid).toBe(true)
  form.setValue('password', 'abcd')
  expect(form.getState().errors).toEqual({'child.firstName': 'Name it', repeated: 'Not the same'})
  form.setValue('child.firstName', 'Ann')
  form.setValue('repeated', 'abcd')
  expect(form.getState()).toMatchObject({isValid: true, errors: {}})
  expect(initialValues.child.firstName).toBe('')
})

test('an invalid form shows its errors and is not submitted; a valid one is submitted once', async () => {
  let finish = () => {}
  const onSubmit = jest.fn(() => new Promise<void>((done) => (finish = done)))
  const form = createFormStore({initialValues, schema, onSubmit})
  await form.submit()
  expect(onSubmit).not.toHaveBeenCalled()
  expect(form.getState().touched).toEqual({'child.firstName': true})
  form.setValue('child.firstName', 'Ann')
  const first = form.submit()
  await form.submit()
  finish()
  await first
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(form.getState().isSubmitting).toBe(false)
})
