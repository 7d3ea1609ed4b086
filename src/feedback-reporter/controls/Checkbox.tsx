import {useState} from 'react'
import {TouchableOpacity, View, type TouchableOpacityProps} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {ErrorBelow, LabelledRow} from './LabelledRow'
import {useReported} from './useReported'

export interface CheckboxProps extends TouchableOpacityProps {
  label?: string
  error?: string
  defaultValue?: boolean
  onChange?: (isChecked: boolean) => void
}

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

export const Checkbox = ({label, error, defaultValue = false, onChange, onPress, ...row}: CheckboxProps) => {
  const {colors} = useTheme()
  const [isChecked, setChecked] = useState(defaultValue)
  useReported(isChecked, onChange)
  return (
    <View>
      <TouchableOpacity
        role="checkbox"
        aria-checked={isChecked}
        aria-label={label}
        {...row}
        onPress={(event) => {
          setChecked(!isChecked)
          onPress?.(event)
        }}
      >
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
      <ErrorBelow error={error} />
    </View>
  )
}
