/*
 * Shows a label with an arrow that opens and closes the content below it. One boolean, kept here
 * and closed at first, decides whether the children are drawn, which way the arrow points and what
 * screen readers are told. The owner hears of changes but can't set the state.
 */
import {useEffect, useState, type ReactNode} from 'react'
import {Animated, Easing, StyleSheet} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {useNativeDriver} from '@/platform/nativeDriver'
import {Pressable} from '@/platform/pressable'

interface CollapsibleItemProps {
  label: ReactNode
  /** What screen readers call the arrow, when the label isn't plain text. */
  accessibilityLabel?: string
  /**
   * Mounted only while open, so any state inside them is lost at closing.
   */
  children?: ReactNode
  /**
   * Gets the new state, and only at a press, not at mounting.
   */
  onChanged?: (isOpen: boolean) => void
}

/** A row whose arrow opens what stands below it. */
export const CollapsibleItem = ({label, accessibilityLabel, children, onChanged}: CollapsibleItemProps) => {
  const [isOpen, setOpen] = useState(false)
  const [turn] = useState(() => new Animated.Value(0))

  // The arrow follows the state, so a quick second press turns it back from where it is.
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease)
    Animated.timing(turn, {toValue: isOpen ? 1 : 0, duration: 150, easing, useNativeDriver}).start()
  }, [isOpen, turn])

  const toggle = () => {
    // Has to come before the state changes, since it applies to the next change of layout.
    layoutAnimation.animateNext()
    onChanged?.(!isOpen)
    setOpen(!isOpen)
  }

  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '90deg']})
  const name = accessibilityLabel ?? (typeof label === 'string' ? label : 'Details')

  return (
    <Box width="100%" mt={10} p={10} pb={5} borderBottomWidth={1} borderColor="black">
      <Box flexDirection="row">
        <Box flex={4} justifyContent="center" alignItems="flex-start">
          {label}
        </Box>
        <Box flex={1} justifyContent="center" alignItems="flex-end">
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={name}
            aria-expanded={isOpen}
            accessibilityState={{expanded: isOpen}}
            hitSlop={8}
            onPress={toggle}
          >
            <Animated.View style={[styles.arrow, {transform: [{rotate}]}]}>
              <Image source="right" width={40} height={40} />
            </Animated.View>
          </Pressable>
        </Box>
      </Box>
      {isOpen ? <Box mt={15}>{children}</Box> : null}
    </Box>
  )
}

const styles = StyleSheet.create({arrow: {width: 40, height: 40}})
