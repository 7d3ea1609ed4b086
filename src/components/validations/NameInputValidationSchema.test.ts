/*
 * Runs last names through a real form store and compares the one message that each leaves.
 */
import {createFormStore} from '@/core/form/createFormStore'
import {
  NAME_MIN_MAX_LENGTH,
  NAME_NO_SPECIAL_CHARACTERS,
  NameInputValidationSchema,
} from './NameInputValidationSchema'

// The lengths 2 and 20 are the outermost that pass. "Wang" passes as an exempted name, and
// "Poopsmith" because only a whole name is compared with the list.
test.each([
  ['', 'Required'],
  ['Al', undefined],
  ['Wang', undefined],
  ['A', NAME_MIN_MAX_LENGTH],
  ['A'.repeat(20), undefined],
  ['A'.repeat(21), NAME_MIN_MAX_LENGTH],
  ['Mary-Ann', NAME_NO_SPECIAL_CHARACTERS],
  ['Ren\u00E9e', NAME_NO_SPECIAL_CHARACTERS],
  ['Noah ', NAME_NO_SPECIAL_CHARACTERS],
  ['PoOp', 'This name is not allowed'],
  ['Poopsmith', undefined],
])('the name %p: %p', (name, message) => {
  const form = createFormStore({
    initialValues: {firstname: 'Noah', lastname: name},
    schema: NameInputValidationSchema,
    validateOnMount: true,
  })
  // The first name is valid, so an error can only come from the last name.
  expect(form.getState().errors).toEqual(message ? {lastname: message} : {})
})
