import {Animated, StyleSheet, View} from 'react-native'

const ARROW_WIDTH = 12.5
const ARROW_OVERLAP_SPACE = 0.4
/** Both are counted from the middle of the screen. */
const ARROW_LEFT_VALUE = ARROW_OVERLAP_SPACE - ARROW_WIDTH / Math.SQRT2
const ARROW_RIGHT_VALUE = -ARROW_OVERLAP_SPACE

/** Two bars: a flat line while the sheet is open, an upward chevron while it peeks. */
export const SheetHandle = ({position}: {position: Animated.Value}) => {
  const turn = (open: string, peeking: string) => ({
    transform: [{rotate: position.interpolate({inputRange: [0, 1], outputRange: [open, peeking]})}],
  })
  return (
    <View style={styles.row}>
      <Animated.View style={[styles.bar, styles.left, turn('180deg', '135deg')]} />
      <Animated.View style={[styles.bar, styles.right, turn('0deg', '45deg')]} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {position: 'absolute', top: 25, left: '50%'},
  bar: {
    position: 'absolute',
    width: ARROW_WIDTH,
    height: 3,
    borderTopRightRadius: 2.5,
    borderBottomRightRadius: 2.5,
    backgroundColor: 'white',
  },
  left: {left: ARROW_LEFT_VALUE},
  right: {left: ARROW_RIGHT_VALUE},
})
