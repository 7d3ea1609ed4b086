import type {StyleProp, ViewStyle} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {FieldButton} from './FieldButton'

export interface SelectFieldProps {
  onPress: () => void
  label?: string
  placeholder?: string
  displayText?: string
  disabled?: boolean
  error?: boolean
  width?: number | `${number}%`
  style?: StyleProp<ViewStyle>
}

/** The underlined row that shows a choice and opens the list of choices. */
export const SelectField = ({displayText, error, style, width, ...field}: SelectFieldProps) => (
  <Box width={width} style={style}>
    <FieldButton {...field} text={displayText} hasError={error} />
  </Box>
)
