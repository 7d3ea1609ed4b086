/*
 * Counts the pieces on screen after a start and after a stop, for several strengths and with
 * reduced motion.
 */
import {createRef} from 'react'
import {Animated} from 'react-native'
import {act, render, screen} from '@testing-library/react-native'
import {motion} from '@/platform/motion'
import {Confetti, type ConfettiHandle} from './Confetti'

const throwConfetti = (strength: number, isCalm: boolean) => {
  // Set before the start, because the setting is read when pieces are thrown.
  jest.spyOn(motion, 'isReduced').mockReturnValue(isCalm)
  const confetti = createRef<ConfettiHandle>()
  render(<Confetti ref={confetti} strength={strength} />)
  act(() => confetti.current?.start())
  // Relies on one Animated.View for each piece: strength 0.3 gives 400 × 0.3 = 120.
  const pieces = screen.UNSAFE_queryAllByType(Animated.View).length
  act(() => confetti.current?.stop())
  return [pieces, screen.UNSAFE_queryAllByType(Animated.View).length]
}

test('the better the score the more falls, and nothing for those who want less motion', () => {
  expect(throwConfetti(1, false)).toEqual([400, 0])
  expect(throwConfetti(0.3, false)).toEqual([120, 0])
  expect(throwConfetti(0, false)).toEqual([0, 0])
  expect(throwConfetti(1, true)).toEqual([0, 0])
})
