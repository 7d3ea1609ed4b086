/*
 * Animates a label's offset and type size together between two fixed states, and returns them as a
 * style for an animated text.
 */
import {useEffect, useState} from 'react'
import {Animated, Easing} from 'react-native'

const FLOATED = {offset: 12, size: 12}
/**
 * The offset is 12 + 9.5 = 21.5, so floating lifts the label by 9.5.
 */
const RESTING = {offset: 12 + 19 / 2, size: 14}

/** A field's label lies in the empty field and floats above what is typed. */
export const useFloatingLabel = (isFloated: boolean) => {
  // Matters on the first render only; later changes go through the effect.
  const start = isFloated ? FLOATED : RESTING
  const [offset] = useState(() => new Animated.Value(start.offset))
  const [size] = useState(() => new Animated.Value(start.size))

  useEffect(() => {
    const target = isFloated ? FLOATED : RESTING
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, {
        toValue,
        duration: 150,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      })
    Animated.parallel([move(offset, target.offset), move(size, target.size)]).start()
  }, [isFloated, offset, size])

  return {transform: [{translateY: offset}], fontSize: size}
}
