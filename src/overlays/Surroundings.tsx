import {View, type StyleProp, type ViewStyle} from 'react-native'

interface SurroundingsProps {
  style: StyleProp<ViewStyle>
  onPress?: () => void
}

/** What is left free around a window: a finger can press there, but no key and no screen reader stops there. */
export const Surroundings = ({style, onPress}: SurroundingsProps) => (
  <View style={style} onStartShouldSetResponder={() => true} onResponderRelease={onPress} />
)
