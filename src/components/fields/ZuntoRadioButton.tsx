/*
 * Draws one row of a single-choice group: a ring with a dot for the chosen state, then whatever
 * children it is given. The row keeps no choice of its own. A press hands a position to the
 * parent, and the look changes once the parent passes a new isSelected back down.
 */
import {useEffect, useState, type ReactNode} from 'react'
import {Animated, Pressable, StyleSheet, View} from 'react-native'
import {colors} from '@/design-system/theme/colors'
import {useNativeDriver} from '@/platform/nativeDriver'

export const RADIO_BUTTON_WRAPPER_SIZE = 20
export const RADIO_BUTTON_CIRCLE_SIZE = 12

interface ZuntoRadioButtonProps {
  index: number
  /**
   * Drives the look and the announced state, while selectedIndex decides what a press reports, so
   * the parent must keep both in step. With index 1 and selectedIndex 1 a press reports -1; with
   * selectedIndex 0 it reports 1.
   */
  isSelected: boolean
  /** The group's selected position, -1 for none. */
  selectedIndex: number
  handleSelection: (index: number) => void
  disabled?: boolean
  accessibilityLabel?: string
  children?: ReactNode
}

/** One choice of a group; a press on the chosen one takes the choice back. */
export const ZuntoRadioButton = ({
  index,
  isSelected,
  selectedIndex,
  handleSelection,
  disabled = false,
  accessibilityLabel,
  children,
}: ZuntoRadioButtonProps) => {
  const [fill] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // The value starts at 0, so a row that mounts selected grows its dot in as well.
    Animated.timing(fill, {toValue: isSelected ? 1 : 0, duration: 150, useNativeDriver}).start()
  }, [isSelected, fill])

  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isSelected}
      accessibilityState={{checked: isSelected, disabled}}
      disabled={disabled}
      onPress={() => handleSelection(selectedIndex === index ? -1 : index)}
      style={styles.row}
    >
      <View style={[styles.ring, {borderColor: disabled ? colors.black33 : colors.black}]}>
        <Animated.View style={[styles.dot, {opacity: fill, transform: [{scale: fill}]}]} />
      </View>
      {children}
    </Pressable>
  )
}

/**
 * Half the size as radius makes the square round: 12 gives a radius of 6.
 */
const circle = (size: number) => ({width: size, height: size, borderRadius: size / 2})

const styles = StyleSheet.create({
  row: {width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start'},
  ring: {
    ...circle(RADIO_BUTTON_WRAPPER_SIZE),
    borderWidth: 1,
    marginHorizontal: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {...circle(RADIO_BUTTON_CIRCLE_SIZE), backgroundColor: colors.black},
})
