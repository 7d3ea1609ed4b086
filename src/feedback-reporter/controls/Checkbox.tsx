/*
 * Holds the state for a CheckboxRow and shows an error below it. A press flips the state, and
 * useReported passes the value on to onChange.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {CheckboxRow, type CheckboxRowProps} from './CheckboxRow'
import {ErrorBelow} from './LabelledRow'
import {useReported} from './useReported'

interface CheckboxProps extends Omit<CheckboxRowProps, 'isChecked'> {
  error?: string
  defaultValue?: boolean
  onChange?: (isChecked: boolean) => void
}

export const Checkbox = ({error, defaultValue = false, onChange, onPress, ...row}: CheckboxProps) => {
  // The default counts on the first render only; a later one changes nothing.
  const [isChecked, setChecked] = useState(defaultValue)
  useReported(isChecked, onChange)
  return (
    <View>
      <CheckboxRow
        {...row}
        isChecked={isChecked}
        onPress={(event) => {
          // Flips first, then calls the owner's own onPress.
          setChecked(!isChecked)
          onPress?.(event)
        }}
      />
      <ErrorBelow error={error} />
    </View>
  )
}
