import {Animated, Platform, Pressable, StyleSheet, View} from 'react-native'
import {emojis} from './emojis'

type EmojiRowProps = {
  /** How far each emoji has popped up, 0 to 1. */
  pops: Animated.Value[]
  onPick: (emoji: string) => void
}

/** The buttons keep their size while the emojis pop away, so that a press in progress still counts. */
export const EmojiRow = ({pops, onPick}: EmojiRowProps) => (
  <View style={styles.row}>
    {emojis.map((emoji, index) => (
      <Pressable
        key={emoji}
        accessibilityRole="button"
        accessibilityLabel={`React with ${emoji}`}
        style={styles.button}
        onPress={() => onPick(emoji)}
      >
        <Animated.Text style={[styles.emoji, {opacity: pops[index], transform: [{scale: pops[index]}]}]}>
          {emoji}
        </Animated.Text>
      </Pressable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingVertical: 5, paddingHorizontal: 15},
  button: {maxHeight: 35, maxWidth: 40, justifyContent: 'center'},
  emoji: {fontSize: Platform.OS === 'android' ? 27 : 30, paddingHorizontal: 2},
})
