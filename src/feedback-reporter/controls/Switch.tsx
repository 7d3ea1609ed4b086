/*
 * Wraps the platform's switch with a label, theme colours and an error line. It holds its own
 * state, starting from the default, and passes it on through useReported.
 */
import {useState} from 'react'
import {Switch as PlatformSwitch, View, type SwitchProps as PlatformSwitchProps} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {ErrorBelow, LabelledRow} from './LabelledRow'
import {useReported} from './useReported'

interface SwitchProps extends Omit<PlatformSwitchProps, 'value' | 'onChange' | 'onValueChange'> {
  label?: string
  error?: string
  defaultValue?: boolean
  /**
   * Gets the state by way of useReported, the first value included.
   */
  onChange?: (isOn: boolean) => void
  /**
   * Called only when the switch itself is moved, not for its first value.
   */
  onValueChange?: (isOn: boolean) => void
}

export const Switch = ({label, error, defaultValue, onChange, onValueChange, ...others}: SwitchProps) => {
  const {brandPrimary, brandSecondary} = useTheme().colors
  // A missing default means off; a later default has no effect.
  const [isOn, setOn] = useState(!!defaultValue)
  useReported(isOn, onChange)
  // The opposite of the track: on, the track is brandSecondary and the thumb brandPrimary; off,
  // the other way round.
  const thumbColor = isOn ? brandPrimary : brandSecondary
  // A browser's form takes the thumb's colours one by one.
  const browserColors = {activeThumbColor: thumbColor}
  return (
    <View>
      <LabelledRow label={label}>
        {/* Off, its track has the colour of what it stands on. */}
        <View style={{borderWidth: 1, borderRadius: 16, borderColor: isOn ? 'transparent' : brandSecondary}}>
          <PlatformSwitch
            accessibilityLabel={label}
            trackColor={{true: brandSecondary, false: brandPrimary}}
            thumbColor={thumbColor}
            ios_backgroundColor={brandPrimary}
            {...browserColors}
            {...others}
            value={isOn}
            onValueChange={(next) => {
              // The switch is controlled by isOn, so without this it would spring back.
              setOn(next)
              onValueChange?.(next)
            }}
          />
        </View>
      </LabelledRow>
      <ErrorBelow error={error} />
    </View>
  )
}
