/*
 * Draws a checkbox with a label or other content beside it, all in one pressable row. It keeps no
 * state: a press reports the wanted value, and the box changes only when the owner passes a new
 * isChecked.
 */
import type {ReactNode, Ref} from 'react'
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import {Pressable} from '@/platform/pressable'
import {baseTheme} from '@/design-system/theme/baseTheme'
import {Text} from '@/design-system/components/Text'
import {Tick} from '@/design-system/components/Tick'

interface ZuntoCheckboxProps extends Omit<PressableProps, 'children' | 'style'> {
  isChecked?: boolean
  /**
   * Receives the opposite of the present isChecked, so a ticked box reports false.
   */
  onChangeCheck?: (isChecked: boolean) => void
  label?: string
  /**
   * Shown only when there is no label.
   */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  checkBoxStyles?: StyleProp<ViewStyle>
  ref?: Ref<View>
}

const {grey, yellow, black} = baseTheme.colors

/** A box to tick; its owner keeps what it says. */
export const ZuntoCheckbox = ({
  isChecked = false,
  onChangeCheck,
  onPress,
  disabled,
  label,
  children,
  style,
  checkBoxStyles,
  ...row
}: ZuntoCheckboxProps) => {
  // Both handlers run on one press, the change first. An owner that flips its state in both would
  // undo the press.
  const press = (event: GestureResponderEvent) => {
    onChangeCheck?.(!isChecked)
    onPress?.(event)
  }
  // Being busy also disables the box but must not grey it. ZuntoAsyncCheckbox relies on this when
  // it passes aria-busy together with disabled.
  const isGrey = disabled && !row['aria-busy']
  // A ticked box that is disabled and not busy gets a grey border and a grey tick on the yellow
  // fill; an enabled one gets a yellow border and a black tick.
  const borderColor = isGrey ? grey : isChecked ? yellow : black
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isChecked}
      accessibilityState={{checked: isChecked, disabled: !!disabled}}
      hitSlop={12}
      {...row}
      disabled={disabled}
      onPress={press}
      style={[styles.row, style]}
    >
      <View
        style={[
          styles.box,
          {borderColor, backgroundColor: isChecked ? yellow : 'transparent'},
          checkBoxStyles,
        ]}
      >
        {isChecked ? <Tick size={18} color={isGrey ? grey : black} /> : null}
      </View>
      {label ? (
        <Text variant="body2-bold" flexShrink={1}>
          {label}
        </Text>
      ) : (
        children
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginVertical: 15},
  box: {
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: 3,
    marginHorizontal: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
