/*
 * Checks that focus moved by hand during a window's fade survives the window's handing it back.
 * The fade is played by hand, through the style and the animation's end event.
 */
import {useState} from 'react'
import {Modal, TextInput} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react'
import './moveFocus'

// The test's document lays nothing out.
Element.prototype.getClientRects = () => [{}] as unknown as DOMRectList
document.elementFromPoint = () => null

const Page = () => {
  const [isAsked, ask] = useState(false)
  return (
    <>
      <TextInput aria-label="Password" />
      <TextInput aria-label="Once more" />
      <button onClick={() => ask(!isAsked)}>Turn</button>
      <Modal visible={isAsked} animationType="fade" transparent>
        <TextInput aria-label="Answer" />
      </Modal>
    </>
  )
}

test('whoever goes to a field while a window fades out stays there', () => {
  render(<Page />)
  const field = (name: string) => screen.getByLabelText(name)
  const turn = () => fireEvent.click(screen.getByText('Turn'))
  const endFade = () =>
    fireEvent.animationEnd(document.querySelector('[aria-modal]')!.parentElement!.parentElement!)
  // The window takes the focus from this field, which makes it the one that the focus is given
  // back to.
  field('Password').focus()
  turn()
  endFade()
  expect(document.activeElement).toBe(field('Answer'))

  turn()
  // The test's document inherits no style.
  document.querySelector<HTMLElement>('[aria-modal]')!.style.pointerEvents = 'none'
  act(() => field('Once more').focus())
  expect(document.activeElement).toBe(field('Once more'))
  endFade()
  expect(screen.queryByLabelText('Answer')).toBeNull()
  expect(document.activeElement).toBe(field('Once more'))

  // With the window gone, its opener must be forgotten too; otherwise going back to this field
  // would send the focus on to the other one.
  field('Password').focus()
  expect(document.activeElement).toBe(field('Password'))
})
