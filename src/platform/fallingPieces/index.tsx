/*
 * Runs one animated value from 0 to the fall's whole length at an even pace, so that its value is
 * the time passed in milliseconds. Each piece derives its place and turn from it, and the clamp
 * holds it above the screen before its delay and below it afterwards.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {Animated, Dimensions, Easing, StyleSheet, View} from 'react-native'
import {DEGREES_A_POINT, lengthOf, PIECE, type FallingPiecesProps} from './types'

export type {Piece} from './types'

/** All pieces follow one clock, so that hundreds of them cost one animation. */
export const FallingPieces = ({pieces, duration, onEnd}: FallingPiecesProps) => {
  const [clock] = useState(() => new Animated.Value(0))
  // Only the last piece's delay counts, so it has to be the longest: a duration of 2000 and a last
  // delay of 500 give 2500.
  const length = lengthOf({pieces, duration})
  const end = useEffectEvent(onEnd)

  // Another array of pieces starts the fall anew, so the caller has to keep the same one between
  // renders.
  useEffect(() => {
    clock.setValue(0)
    const fall = Animated.timing(clock, {
      toValue: length,
      duration: length,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: true,
    })
    // A fall that was stopped reports finished as false and doesn't call onEnd.
    fall.start(({finished}) => finished && end())
    return () => fall.stop()
  }, [pieces, length, clock])

  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
      {pieces.map(({left, delay, color, sway, isRound}, index) => {
        // With a delay of 500 and a duration of 2000, the clock is halfway at 1500: a sway of 30
        // has then drifted 15 points and turned 300 degrees.
        const between = (from: number | string, to: number | string) =>
          clock.interpolate({
            inputRange: [delay, delay + duration],
            outputRange: [from, to] as number[],
            extrapolate: 'clamp',
          })
        const transform = [
          {translateY: between(-20, Dimensions.get('window').height + 20)},
          {translateX: between(0, sway)},
          {rotate: between('0deg', `${sway * DEGREES_A_POINT}deg`)},
        ]
        return (
          <Animated.View
            key={index}
            style={[styles.piece, {left, backgroundColor: color, transform}, isRound ? styles.round : null]}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  piece: {position: 'absolute', top: 0, width: PIECE.width, height: PIECE.height, borderRadius: 1},
  round: {height: PIECE.width, borderRadius: PIECE.radius},
})
