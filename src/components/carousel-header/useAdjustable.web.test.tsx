/*
 * Checks in a browser's DOM that the arrow keys move the choice, using a small component that
 * keeps the place in state.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {fireEvent, render, screen} from '@testing-library/react'
import {Pressable} from '@/platform/pressable'
import {useAdjustable} from './useAdjustable'

const Children = () => {
  const [place, goTo] = useState(0)
  const choice = useAdjustable({names: ['Noah', 'Maya', 'Leo'], place, goTo})
  return (
    <View>
      <Pressable {...choice} />
    </View>
  )
}

test('arrow keys go from child to child, and stop at the ends', () => {
  render(<Children />)
  // Each key starts from where the one before it ended, so the order of the list matters: the
  // second ArrowUp finds Leo already last.
  const after = (key: string) => {
    fireEvent.keyDown(screen.getByRole('slider'), {key})
    return screen.getByRole('slider').getAttribute('aria-label')
  }
  expect(['ArrowLeft', 'ArrowRight', 'ArrowUp', 'ArrowUp', 'ArrowDown'].map(after)).toEqual([
    'Noah, 1 of 3',
    'Maya, 2 of 3',
    'Leo, 3 of 3',
    'Leo, 3 of 3',
    'Maya, 2 of 3',
  ])
})
