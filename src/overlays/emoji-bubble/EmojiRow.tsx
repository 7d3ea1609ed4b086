import {Animated, Platform, Pressable, StyleSheet, View} from 'react-native'
import {emojis} from './emojis'

type SmileButtonProps = {
  emoji: string
  /** How far the emoji has popped up, 0 to 1. */
  pop: Animated.Value
  onPress: () => void
}

/** Keeps its size while the emoji pops away, so that a press in progress still counts. */
const SmileButton = ({emoji, pop, onPress}: SmileButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`React with ${emoji}`}
    style={styles.button}
    onPress={onPress}
  >
    <Animated.Text style={[styles.smilie, {opacity: pop, transform: [{scale: pop}]}]}>{emoji}</Animated.Text>
  </Pressable>
)

type EmojiRowProps = {
  pops: Animated.Value[]
  onPick: (emoji: string) => void
}

export const EmojiRow = ({pops, onPick}: EmojiRowProps) => (
  <View style={styles.row}>
    {emojis.map((emoji, index) => (
      <SmileButton key={emoji} emoji={emoji} pop={pops[index]} onPress={() => onPick(emoji)} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingVertical: 5, paddingHorizontal: 15},
  button: {maxHeight: 35, maxWidth: 40, justifyContent: 'center'},
  smilie: {fontSize: Platform.OS === 'android' ? 27 : 30, paddingHorizontal: 2},
})
