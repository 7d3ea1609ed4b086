/*
 * Throws coloured pieces that fall over the whole screen, sway and turn. A burst is a list of
 * pieces with random places and staggered delays; setting that list starts the clock, and each
 * piece reads its own stretch of it. The list is emptied when the clock runs out, when the owner
 * calls stop or when the strength changes, and an empty list draws nothing.
 */
import {useEffect, useImperativeHandle, useRef, useState, type Ref} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'
import {useNativeDriver} from '@/platform/nativeDriver'
import {confettiSettings} from './confettiSettings'

const COLORS = ['#FD8451', '#05dbad', '#00cade', '#ff889d', '#d0Aeff']
const SIZE = 1.5

export interface ConfettiHandle {
  start: () => void
  stop: () => void
}

interface ConfettiProps {
  /** From none at 0 to a storm at 1. */
  strength?: number
  playOnMount?: boolean
  ref?: Ref<ConfettiHandle>
}

interface Piece {
  key: string
  left: number
  delay: number
  color: string
  sway: number
  isRound: boolean
}

/**
 * Four pieces share a delay: those at index 0 to 3 leave at once, and the one at index 9 waits
 * floor(9 / 4) = 2 timeouts. The burst number in the key makes the pieces of a new burst new
 * views. Sway lies between -40 and 40.
 */
const throwPieces = (strength: number, burst: number): Piece[] => {
  const {confettiCount, timeout} = confettiSettings(strength)
  return Array.from({length: Math.round(confettiCount)}, (_, index) => ({
    key: `${burst}-${index}`,
    left: Math.random() * metrics.screenWidth,
    // Pieces leave in small handfuls, one after the other.
    delay: Math.floor(index / 4) * timeout,
    color: COLORS[index % COLORS.length],
    sway: (Math.random() - 0.5) * 80,
    isRound: index % 3 === 0,
  }))
}

/** All pieces follow one clock, so that hundreds of them cost one animation. */
export const Confetti = ({strength = 1, playOnMount = false, ref}: ConfettiProps) => {
  const [pieces, setPieces] = useState<Piece[]>([])
  // The initialiser runs once, so the same clock lasts through all renders.
  const [clock] = useState(() => new Animated.Value(0))
  const burst = useRef(0)
  const [thrownAt, setThrownAt] = useState(strength)
  // Delays belong to the strength they were thrown with, so another strength drops the pieces.
  // Setting state while rendering makes React render again before anything is shown; the
  // comparison keeps that from looping.
  if (thrownAt !== strength) {
    setThrownAt(strength)
    setPieces([])
  }
  const {duration} = confettiSettings(strength)
  // Delays grow with the index, so the last piece lands last and its delay sets how long the clock
  // has to run.
  const lastDelay = pieces.at(-1)?.delay ?? 0
  const length = duration + lastDelay

  const start = () => setPieces(throwPieces(strength, (burst.current += 1)))
  const stop = () => setPieces([])
  // Without a dependency list the handle is renewed after each render, so start throws with the
  // current strength.
  useImperativeHandle(ref, () => ({start, stop}))

  useEffect(() => {
    if (playOnMount) setPieces(throwPieces(strength, (burst.current += 1)))
    // Playing begins once, with the strength of that moment.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [playOnMount])

  useEffect(() => {
    if (pieces.length === 0) return
    // An earlier burst may have left the clock partway or at its end.
    clock.setValue(0)
    // Target and duration are the same number and the easing is linear, so the clock's value is
    // the elapsed milliseconds.
    const fall = Animated.timing(clock, {
      toValue: length,
      duration: length,
      easing: Easing.linear,
      useNativeDriver,
    })
    // A stopped animation reports finished as false, so a burst that is cut short by a new one
    // doesn't clear the new pieces.
    fall.start(({finished}) => finished && setPieces([]))
    return () => fall.stop()
  }, [pieces, length, clock])

  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
      {pieces.map(({key, left, delay, color, sway, isRound}) => {
        // With a delay of 200 and a duration of 3000, a piece is halfway when the clock reads
        // 1700. Clamping keeps it at its start before 200 and at its end after 3200; without it
        // the piece would move before its turn.
        const between = (from: number | string, to: number | string) =>
          clock.interpolate({
            inputRange: [delay, delay + duration],
            outputRange: [from, to] as number[],
            extrapolate: 'clamp',
          })
        // Pieces wait 20 above the top edge and end 20 below the bottom. The turn follows the
        // sway: 40 to the right goes with 800 degrees, 40 to the left with -800.
        const transform = [
          {translateY: between(-20, metrics.screenHeight + 20)},
          {translateX: between(0, sway)},
          {rotate: between('0deg', `${sway * 20}deg`)},
        ]
        return (
          <Animated.View
            key={key}
            style={[styles.piece, {left, backgroundColor: color, transform}, isRound ? styles.round : null]}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  piece: {position: 'absolute', top: 0, width: 5 * SIZE, height: 7 * SIZE, borderRadius: 1},
  round: {height: 5 * SIZE, borderRadius: 5},
})
