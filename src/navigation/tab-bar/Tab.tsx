/*
 * Draws one tab of the bar, an icon over its label, and passes presses on to its owner. It keeps
 * no state: the owner decides the width, the focus and what a press does.
 */
import {Pressable, StyleSheet} from 'react-native'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {theme} from '@/design-system/theme/theme'
import {TAB_CONTAINER_HEIGHT} from './circlePosition'
import {getTabIcon} from './getTabIcon'

interface Props {
  width: number
  label: string
  isFocused: boolean
  onPress: () => void
  onLongPress: () => void
}

export const Tab = ({width, label, isFocused, onPress, onLongPress}: Props) => {
  // The label is also the key of the icon. An unknown one gives undefined, and the tab then shows
  // its text alone.
  const icon = getTabIcon(label)
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={isFocused}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.tab, {width}]}
    >
      {icon ? (
        <Svg
          source={icon}
          width={24}
          height={24}
          tintColor={isFocused ? theme.colors.black : theme.colors.childActionDisabled}
        />
      ) : null}
      {/* A phone cuts off what reaches beyond the text's own box; the padding makes room for it. */}
      <Text fontFamily="bold" fontSize={10} lineHeight={10} color="black" mt={8} py={2} mb={-2}>
        {label}
      </Text>
    </Pressable>
  )
}

/**
 * The width is missing here because it depends on the bar and comes in as a prop.
 */
const styles = StyleSheet.create({
  tab: {
    height: TAB_CONTAINER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
