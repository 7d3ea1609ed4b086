/*
 * Checks that arrow keys move the focus through a radio group and choose what they reach, and that
 * Enter opens a link without an address. Importing moveFocus is enough to set this up, because
 * loading it puts the key listeners on the document. The tests focus an element, press keys on it,
 * and judge by what has the focus afterwards.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {fireEvent, render, screen} from '@testing-library/react'
import {Text} from '@/design-system/components/Text'
import {Pressable} from '@/platform/pressable'
import './moveFocus'

// The test's document lays nothing out.
Element.prototype.getClientRects = () => [{}] as unknown as DOMRectList

/**
 * Goes to whatever has the focus now, so something must be focused first.
 */
const press = (key: string) => fireEvent.keyDown(document.activeElement!, {key})

const Amounts = () => {
  const [chosen, choose] = useState('')
  return (
    <View role="radiogroup">
      {['$5', '$10', '$20'].map((amount) => (
        <Pressable key={amount} role="radio" aria-checked={amount === chosen} onPress={() => choose(amount)}>
          <Text>{amount}</Text>
        </Pressable>
      ))}
    </View>
  )
}

test('arrow keys go round in a group and choose, unless the browser needs them', () => {
  render(<Amounts />)
  const [first, second, last] = screen.getAllByRole('radio')
  first.focus()
  const chosenAfter = (key: string) => {
    press(key)
    expect(document.activeElement?.getAttribute('aria-checked')).toBe('true')
    return document.activeElement
  }
  // Right and Down both step forward: first to second, then second to last.
  expect([chosenAfter('ArrowRight'), chosenAfter('ArrowDown')]).toEqual([second, last])
  // Right wraps from last to first, and Left wraps back again.
  expect([chosenAfter('ArrowRight'), chosenAfter('ArrowLeft')]).toEqual([first, last])
  // Alt with Left is a browser's own way back in its history, so the focus must stay.
  fireEvent.keyDown(last, {key: 'ArrowLeft', altKey: true})
  expect(document.activeElement).toBe(last)
})

test.each([
  ['a text', (open: () => void) => <Text role="link" onPress={open} />],
  ['a button', (open: () => void) => <Pressable role="link" onPress={open} />],
])('Enter opens %s that is a link without an address', (_, link) => {
  const open = jest.fn()
  render(link(open))
  screen.getByRole('link').focus()
  press('Enter')
  fireEvent.keyUp(document.activeElement!, {key: 'Enter'})
  // Both keydown and keyup were sent, and only one of them may open it.
  expect(open).toHaveBeenCalledTimes(1)
})
