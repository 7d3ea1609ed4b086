/*
 * Checks when a form accepts typing again after its request was refused. A real form store, an
 * input and the submit button are rendered together, and the request's state is passed in by hand
 * to play a running and then a failed request.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {createFormStore} from '@/core/form/createFormStore'
import {Form} from '@/core/form/Form'
import {beginInteraction} from '@/platform/interactions'
import type {ServerActionState} from '@/store/requests/useServerAction'
import {ZuntoInput} from './fields/ZuntoInput'
import {SubmitButton} from './SubmitButton'

/**
 * Derives both flags from the status, so that they cannot contradict it.
 */
const stateOf = (status: ServerActionState['status']): ServerActionState => ({
  status,
  isLoading: status === 'running',
  isFailed: status === 'failed',
})

test('whoever is refused types on at once, also while the message still opens', async () => {
  const form = createFormStore({initialValues: {email: 'taken@zunto.example'}})
  const page = (status: ServerActionState['status']) => (
    <Form form={form}>
      <ZuntoInput name={form.name('email')} label="Email" />
      <SubmitButton label="Next" request={stateOf(status)} />
    </Form>
  )
  const type = (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Email'), text)
    return form.getState().values.email
  }
  const {rerender} = render(page('running'))
  // While the request runs the button holds the form, so the typed text is dropped and the initial
  // value stays.
  expect(type('lost')).toBe('taken@zunto.example')
  // This interaction stays open on purpose: a release that waited for interactions to end would
  // not have come by the next assertion.
  const endMessage = beginInteraction()
  rerender(page('failed'))
  expect(type('free@zunto.example')).toBe('free@zunto.example')
  // Ends the interaction within `act`, so that work waiting for it finishes inside the test.
  await act(async () => endMessage())
})
