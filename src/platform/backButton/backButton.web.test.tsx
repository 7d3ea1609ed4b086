/*
 * Checks the back button in a browser, first with bare handlers and then with real windows. The
 * second part renders two open windows above a page and follows one Escape press from different
 * places of focus, through holding the key down to letting it go.
 */
import {useState} from 'react'
import {Modal, Text, TextInput} from 'react-native'
import {fireEvent, render, screen} from '@testing-library/react'
import {backButton} from '.'
import {useWindowBack} from './useWindowBack'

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
  expect(asked.splice(0)).toEqual(['newest', 'middle'])
  endMiddle()
  pressEscape()
  expect(asked).toEqual(['newest', 'oldest'])
})

/**
 * Each window keeps its own open state and subscribes through `useWindowBack`, so the one rendered
 * last is asked first.
 */
const Window = ({name}: {name: string}) => {
  const [isOpen, setOpen] = useState(true)
  return (
    <Modal visible={isOpen} onRequestClose={useWindowBack(isOpen, () => setOpen(false))}>
      <Text>{name}</Text>
      <TextInput accessibilityLabel={`Search ${name}`} />
    </Modal>
  )
}

// Fields are tried apart from plain text because their key events don't get out to the window's
// ordinary listener.
test.each([
  ['a text in it', () => screen.getByText('List')],
  ['a field in it', () => screen.getByLabelText('Search List')],
  ['a field below it', () => screen.getByLabelText('Search the page')],
])('one press closes one window, from %s', (_, focused) => {
  render(
    <>
      <TextInput accessibilityLabel="Search the page" />
      <Window name="Form" />
      <Window name="List" />
    </>,
  )
  fireEvent.keyDown(focused(), {key: 'Escape'})
  // The key is still held down: a repeated event must not close the form as well.
  fireEvent.keyDown(screen.getByText('Form'), {key: 'Escape', repeat: true})
  // Letting go of the key must not close a second window either, which is why `useWindowBack`
  // gives a browser's window an empty handler.
  fireEvent.keyUp(document.body, {key: 'Escape'})
  expect([screen.queryByText('Form'), screen.queryByText('List')].map(Boolean)).toEqual([true, false])
})
