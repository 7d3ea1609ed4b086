/*
 * Gives a field's label an animated offset and size, which move together whenever the field
 * changes between resting and floated, or the font scale changes.
 */
import {useEffect, useState} from 'react'
import {Animated, Easing, useWindowDimensions} from 'react-native'

const FLOATED = {offset: 12, size: 12}

/** A field's label lies in the empty field and floats above what is typed. */
export const useFloatingLabelStyle = (isFloated: boolean) => {
  const {fontScale} = useWindowDimensions()
  // Half a line of 19 below an inset of 12: 21.5 at a font scale of 1, and 31 at 2.
  const restingOffset = 12 + (19 * fontScale) / 2
  const target = isFloated ? FLOATED : {offset: restingOffset, size: 14}
  const [offset] = useState(() => new Animated.Value(target.offset))
  const [size] = useState(() => new Animated.Value(target.size))

  useEffect(() => {
    // The native driver can't animate a font size, so both values run in JavaScript.
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, {
        toValue,
        duration: 150,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      })
    Animated.parallel([move(offset, target.offset), move(size, target.size)]).start()
  }, [target.offset, target.size, offset, size])

  return {transform: [{translateY: offset}], fontSize: size}
}
