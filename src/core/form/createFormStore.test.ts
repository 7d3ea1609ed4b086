/*
 * Exercises the form store without any screen: validation across fields, submitting, the
 * comparison behind isChanged, and starting again. Promises that a test ends by hand keep a submit
 * running while something else happens to the form.
 */
import {object, ref, string} from 'yup'
import {createFormStore} from './createFormStore'

const schema = object({
  child: object({firstName: string().required('Name it')}),
  password: string().min(3, 'Too short'),
  repeated: string().oneOf([ref('password')], 'Not the same'),
})
/**
 * Shared by two tests, which works only because the store copies records instead of writing into
 * them.
 */
const initialValues = {child: {firstName: ''}, password: 'abc', repeated: 'abc'}

test('a change checks every field, and nested errors stand under their dotted path', () => {
  const form = createFormStore({initialValues, schema})
  // Still valid with an empty first name, since nothing is checked before the first change unless
  // validateOnMount is set.
  expect(form.getState().isValid).toBe(true)
  // The repeated password is still "abc", so changing this field makes the other one invalid.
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
  // Resolves at once: the first submit holds the form until its handler has ended.
  await form.submit()
  // The handler has already run by now, because a submit with no tidying to wait for reaches it
  // synchronously; finish is therefore the real one.
  finish()
  await first
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(form.getState().isSubmitting).toBe(false)
})

test('a form knows whether there is something to save, also after a refusal and a success', async () => {
  const onSubmit = jest.fn().mockResolvedValueOnce({ok: false}).mockResolvedValue({ok: true})
  const start = {nickname: 'Zed', born: new Date(2012, 3, 1), tags: ['a'], home: {city: 'Laval'}}
  const form = createFormStore({initialValues: start, onSubmit})
  const isChanged = () => form.getState().isChanged
  form.setValue('born', new Date(2012, 3, 1))
  form.setValue('tags', ['a'])
  form.setValue('home.unit', '4')
  expect(isChanged()).toBe(true)
  // An emptied text equals the missing unit of the start, so the added key doesn't count as a
  // change.
  form.setValue('home.unit', '')
  expect(isChanged()).toBe(false)
  form.setValue('nickname', 'Zoe')
  await form.submit()
  // The refusal left the starting values alone, so "Zoe" is still compared with "Zed".
  expect(isChanged()).toBe(true)
  await form.submit()
  expect(isChanged()).toBe(false)
  // After the success "Zoe" is the value to compare with, so going back to the very first one is a
  // change.
  form.setValue('nickname', 'Zed')
  expect(isChanged()).toBe(true)
})

test('what is typed while values are being saved is still to be saved', async () => {
  let finish = () => {}
  const onSubmit = () => new Promise<void>((done) => (finish = done))
  const form = createFormStore({initialValues: {nickname: ''}, onSubmit})
  form.setValue('nickname', 'Zoe')
  const saving = form.submit()
  // The store itself accepts values while held; only the field hook turns them away.
  form.setValue('nickname', 'Zoey')
  finish()
  await saving
  // The values submitted, "Zoe", became the starting ones, and "Zoey" differs from them.
  expect(form.getState()).toMatchObject({isChanged: true, isSubmitted: true, isSubmitting: false})
})

test('a form that starts again checks what it starts with', () => {
  const form = createFormStore({
    initialValues: {password: 'abc'},
    schema: object({password: string().min(3)}),
  })
  form.reset({password: 'a'})
  expect(form.getState()).toMatchObject({isValid: false, isChanged: false})
  // Without an argument it returns to the values the store was created with, not to those of the
  // last reset.
  form.reset()
  expect(form.getState()).toMatchObject({isValid: true, values: {password: 'abc'}})
})
