/*
 * Draws a box and its label as one pressable row. A press changes nothing here: it calls onChange,
 * and the tick follows once the owner passes a new isChecked.
 */
import type {GestureResponderEvent} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {Tick} from '@/design-system/components/Tick'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'

interface CheckboxProps extends Omit<TouchableBoxProps, 'children' | 'onPress'> {
  label: string
  isChecked: boolean
  /**
   * Receives the press event, not the next value; the owner works that out from isChecked.
   */
  onChange: (event: GestureResponderEvent) => void
}

/** The older kit's checkbox; its owner keeps what it says. */
export const Checkbox = ({label, isChecked, onChange, disabled = false, ...row}: CheckboxProps) => {
  // Disabled is asked first and wins over checked. A disabled, checked box is grey with a black
  // tick, an enabled one black with a white tick; an enabled, unchecked box is white and empty.
  const fill = disabled ? 'grey' : isChecked ? 'black' : 'white'
  return (
    <TouchableBox
      flexDirection="row"
      alignItems="center"
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isChecked}
      accessibilityState={{checked: isChecked, disabled: !!disabled}}
      hitSlop={12}
      {...row}
      disabled={disabled}
      onPress={onChange}
    >
      <Box
        width={20}
        height={20}
        borderWidth={1}
        borderRadius={3}
        mr={12}
        alignItems="center"
        justifyContent="center"
        borderColor={disabled ? 'grey' : 'black'}
        backgroundColor={fill}
      >
        {isChecked ? <Tick size={16} color={disabled ? 'black' : 'white'} /> : null}
      </Box>
      <Text fontSize={12} fontFamily="bold" color="black" flexShrink={1}>
        {label}
      </Text>
    </TouchableBox>
  )
}
