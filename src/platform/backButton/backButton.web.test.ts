/*
 * Sends Escape to the window and records which handlers are asked, and in what order.
 */
import {backButton} from '.'

const pressEscape = () =>
  window.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape', cancelable: true}))

test('the newest handler that handles the press is the last one asked', () => {
  const asked: string[] = []
  const handler = (name: string, handles: boolean) => () => {
    asked.push(name)
    return handles
  }
  backButton.subscribe(handler('oldest', true))
  const endMiddle = backButton.subscribe(handler('middle', true))
  backButton.subscribe(handler('newest', false))

  pressEscape()
  // The oldest is missing because the middle one handled the press. `splice(0)` also empties the
  // list for the second press.
  expect(asked.splice(0)).toEqual(['newest', 'middle'])
  endMiddle()
  pressEscape()
  expect(asked).toEqual(['newest', 'oldest'])
})
