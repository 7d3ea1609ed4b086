/*
 * Checks the text field together with a real form store, and runs the same cases against the older
 * kit's field so that the two behave alike. The cases cover trimming, the time in which typing is
 * refused around a submit, and the spoken error on iOS. Two lines near the top are checked by the
 * type checker rather than by a test.
 */
import {AccessibilityInfo, Platform} from 'react-native'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {object, string} from 'yup'
import {createFormStore} from '@/core/form/createFormStore'
import {Form} from '@/core/form/Form'
import {ZuntoInput as OlderInput} from '@/onboarding-kit/organisms/ZuntoInput'
import {beginInteraction} from '@/platform/interactions'
import {ZuntoInput, type ZuntoInputProps} from './ZuntoInput'

/**
 * Each expected error below is itself an error once the line type-checks, so loosening the type of
 * field names would be noticed.
 */
const {name: nameOf} = createFormStore({initialValues: {middlename: ''}})
// @ts-expect-error the type checker refuses a name that the form's values lack
nameOf('middleName')
// @ts-expect-error and one that no form has given
const _loose: ZuntoInputProps['name'] = 'middlename'

/**
 * As const keeps each row a pair of name and component, so the test's arguments get their own
 * types.
 */
const KITS = [
  ['this', ZuntoInput],
  ['the older', OlderInput],
] as const

test.each(KITS)(
  'the blank that a phone’s keyboard adds to a name goes from a field of %s kit, left or not',
  async (_, Input) => {
    const onSubmit = jest.fn()
    const form = createFormStore({initialValues: {name: ''}, onSubmit})
    render(
      <Form form={form}>
        <Input name={form.name('name')} label="Name" trimWhiteSpace />
      </Form>,
    )
    const field = screen.getByLabelText('Name')
    // The field isn't blurred before the submit, so the blank has to go without the help of
    // leaving.
    fireEvent.changeText(field, 'Leo ')
    await act(() => form.submit())
    expect(onSubmit).toHaveBeenLastCalledWith({name: 'Leo'})
    // The form is held for a while after a submit and would refuse the next change.
    await waitFor(() => expect(form.isHeld()).toBe(false))

    fireEvent.changeText(field, 'Lion ')
    fireEvent(field, 'blur', {})
    expect(form.getState().values).toEqual({name: 'Lion'})
  },
)

test.each(KITS)('a field of %s kit rests from the press until the page has gone on', async (_, Input) => {
  // Replaced by the promise's resolve function when onSubmit runs, so the test decides when the
  // submit ends and how.
  let answer = (_outcome: object) => {}
  const onSubmit = () => new Promise((end) => (answer = end))
  const form = createFormStore({initialValues: {name: 'Zoe'}, onSubmit})
  render(
    <Form form={form}>
      <Input name={form.name('name')} label="Name" />
    </Form>,
  )
  const field = screen.getByLabelText('Name')
  // Returns the store's value and the shown text together, so a refused change must leave both as
  // they were.
  const type = (text: string) => {
    fireEvent.changeText(field, text)
    return [form.getState().values.name, field.props.value]
  }
  // Not awaited yet: the typing below has to happen while the submit is pending.
  const endRefusal = form.submit()
  expect(type('Zoey')).toEqual(['Zoe', 'Zoe'])
  answer({ok: false})
  await act(() => endRefusal)
  expect(type('Zed')).toEqual(['Zed', 'Zed'])

  const endSuccess = form.submit()
  // Stands for the page's slide. After a success the field stays at rest until this ends, whereas
  // after the refusal above it could be typed in at once.
  const endSlide = beginInteraction()
  answer({ok: true})
  await act(() => endSuccess)
  expect(type('Zeddy')).toEqual(['Zed', 'Zed'])
  endSlide()
  // The release may come a little later, so typing is repeated until it is accepted.
  await waitFor(() => expect(type('Zeddy')).toEqual(['Zeddy', 'Zeddy']))
})

test.each([
  ['this', ZuntoInput],
  ['the older', OlderInput],
])('an iPhone, which knows no live regions, says what is wrong with a field of %s kit', (_, Input) => {
  jest.useFakeTimers()
  // Set before rendering, so the field sees iOS from its first render.
  const system = jest.replaceProperty(Platform, 'OS', 'ios')
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue()
  const schema = object({name: string().required('Name is required')})
  // The field is invalid from the start, which makes the silence before the blur meaningful: the
  // message waits for the touch, not for the validation.
  const form = createFormStore({initialValues: {name: ''}, schema, validateOnMount: true})
  render(
    <Form form={form}>
      <Input name={form.name('name')} label="Name" />
    </Form>,
  )
  expect(say).not.toHaveBeenCalled()
  fireEvent(screen.getByLabelText('Name'), 'blur', {})
  // The whole list of calls is compared, so saying the message twice would fail too.
  expect(say.mock.calls).toEqual([['Name is required', {queue: true}]])
  expect(screen.getByLabelText('Name').props.accessibilityHint).toBe('Name is required')
  say.mockRestore()
  system.restore()
  jest.useRealTimers()
})
