/*
 * Checks that useFormState compares what a selector returns by content, since a selector that
 * builds an object returns a new one each time.
 */
import {act, renderHook} from '@testing-library/react-native'
import {createFormStore} from './createFormStore'
import {useFormState} from './Form'

test('a selector may make an object; it draws again only when that says something else', () => {
  const form = createFormStore({initialValues: {first: 'Ann', last: 'Lee'}})
  let draws = 0
  const {result} = renderHook(() => {
    draws += 1
    return useFormState(form, ({values}) => ({initial: values.first[0]}))
  })
  act(() => form.setValue('last', 'Low'))
  act(() => form.setValue('first', 'Abe'))
  // Both changes leave the initial at "A", so only the first drawing has happened.
  expect(draws).toBe(1)
  act(() => form.setValue('first', 'Bea'))
  expect(result.current).toEqual({initial: 'B'})
})
