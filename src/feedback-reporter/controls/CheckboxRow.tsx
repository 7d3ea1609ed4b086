/*
 * Draws a pressable row with a box and its label, filled and ticked when isChecked is set. It
 * keeps no state: a press changes nothing until the owner passes a new value.
 */
import {TouchableOpacity, View, type TouchableOpacityProps} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {LabelledRow} from './LabelledRow'

export interface CheckboxRowProps extends TouchableOpacityProps {
  /**
   * Also read out as the row's name; without it the box stands alone.
   */
  label?: string
  isChecked: boolean
}

/**
 * A box 7 by 14 with only its right and bottom borders, turned by 45 degrees, looks like a tick.
 */
const Tick = () => (
  <View
    style={{
      width: 7,
      height: 14,
      marginBottom: 4,
      borderRightWidth: 2,
      borderBottomWidth: 2,
      borderColor: useTheme().colors.brandPrimary,
      transform: [{rotate: '45deg'}],
    }}
  />
)

/** A checkbox whose owner holds its state. */
export const CheckboxRow = ({label, isChecked, ...row}: CheckboxRowProps) => {
  const {colors} = useTheme()
  return (
    <TouchableOpacity accessibilityRole="checkbox" aria-checked={isChecked} aria-label={label} {...row}>
      <LabelledRow label={label}>
        <View
          style={{
            width: 22,
            height: 22,
            alignItems: 'center',
            justifyContent: 'center',
            borderWidth: 1,
            borderColor: 'black',
            borderRadius: 4,
            backgroundColor: isChecked ? colors.brandSecondary : undefined,
          }}
        >
          {isChecked && <Tick />}
        </View>
      </LabelledRow>
    </TouchableOpacity>
  )
}
