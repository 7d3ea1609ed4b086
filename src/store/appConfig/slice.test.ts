/*
 * Runs the reducer directly to check how answers are merged into the configuration.
 */
import {partialAction} from '../testing/renderWithStore'
import {appConfig} from './slice'

const answered = (state: Parameters<typeof appConfig>[0], data: object) =>
  appConfig(state, partialAction({type: 'APP_CONFIG/GET_CONFIG_SUCCESS', payload: {data}}))

test('an answer replaces whole sections, and keeps what it leaves out or sends empty', () => {
  const first = answered(undefined, {TRANSFER: {MAX_SEND_AMOUNT: 50}, SERVICE_OUTAGE: {message: 'Down'}})
  expect(first.data).toMatchObject({
    TRANSFER: {MAX_SEND_AMOUNT: 50},
    AGE_RESTRICTION: {MIN_AGE: 6, MAX_AGE: 18},
  })
  // The default was 1; its absence shows that a section is replaced, not merged field by field.
  expect(first.data.TRANSFER).not.toHaveProperty('MIN_SEND_AMOUNT')

  // A null is ignored for a section that must have a value, but stored for the outage, where it
  // means the end.
  expect(answered(first, {AGE_RESTRICTION: null}).data).toEqual(first.data)
  expect(answered(first, {SERVICE_OUTAGE: null}).data.SERVICE_OUTAGE).toBeNull()
})
