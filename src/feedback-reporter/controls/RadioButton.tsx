/*
 * Lists options in a scrolling list and marks the one whose key equals value. It keeps no choice
 * of its own: a press reports the key, and the mark moves once the owner passes it back. One
 * ripple is shared by all rows, but only the selected circle draws it.
 */
import {useEffect, useEffectEvent} from 'react'
import {
  Animated,
  FlatList,
  TouchableOpacity,
  View,
  type TouchableOpacityProps,
  type ViewProps,
} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from '../widgets'
import {useRipple} from '../widgets/useRipple'

/**
 * The touchable props apply to this option's row, except for style, which the list sets itself.
 */
export interface Option extends TouchableOpacityProps {
  key: string
  /** What is shown and searched. */
  value: string
}

interface RadioButtonProps extends ViewProps {
  label?: string
  error?: string
  /** The selected option's key. */
  value?: string
  /**
   * Rows are redrawn for a new value even if this array stays the same, because value is also the
   * list's extraData.
   */
  options: readonly Option[]
  /**
   * Called once after the first render with the present key, or an empty string, and then on each
   * press, even on the option already chosen.
   */
  onChange?: (key: string) => void
}

type Pulse = ReturnType<typeof useRipple>

/**
 * The ripple is a dot one unit wide that is scaled up, so the pulse's scale is also its width in
 * units.
 */
const Circle = ({isSelected, pulse}: {isSelected: boolean; pulse: Pulse}) => {
  const {brandPrimary, brandSecondary} = useTheme().colors
  return (
    <View
      style={{
        width: 20,
        height: 20,
        borderRadius: 10,
        borderWidth: 2,
        alignItems: 'center',
        justifyContent: 'center',
        ...(isSelected
          ? {
              borderColor: brandPrimary,
              backgroundColor: brandSecondary,
              boxShadow: `0px 0px 2px ${brandSecondary}`,
            }
          : {borderColor: brandSecondary}),
      }}
    >
      {isSelected && (
        <Animated.View
          style={{
            width: 1,
            height: 1,
            borderRadius: 0.5,
            backgroundColor: brandSecondary,
            opacity: pulse.opacity,
            transform: [{scale: pulse.scale}],
          }}
        />
      )}
    </View>
  )
}

/** A list to choose one from. Its owner passes the chosen key back. */
export const RadioButton = ({label, error, value, options, onChange, ...container}: RadioButtonProps) => {
  const {colors} = useTheme()
  // At a scale of 35 the dot is 35 units wide and reaches beyond the circle of 20.
  const pulse = useRipple({scale: 35, opacity: 0.5, duration: 200})
  const reportFirst = useEffectEvent(() => onChange?.(value ?? ''))
  // The empty list keeps this to the mounting. In a picker's list it hands back the key the picker
  // already holds, which changes nothing.
  useEffect(() => reportFirst(), [])

  const line = {borderColor: colors.brandSecondary}
  return (
    <View role="radiogroup" aria-label={label} {...container}>
      {!!label && <Typography hasError={!!error}>{label}</Typography>}
      <FlatList
        data={options}
        initialNumToRender={20}
        extraData={value}
        keyboardShouldPersistTaps="handled"
        style={[line, {borderTopWidth: 0.5, borderBottomWidth: 0.5}]}
        ItemSeparatorComponent={() => <View style={[line, {borderTopWidth: 0.5}]} />}
        renderItem={({item: {key, value: text, onPress, ...touchable}}) => (
          <TouchableOpacity
            accessibilityRole="radio"
            aria-checked={key === value}
            activeOpacity={0.6}
            {...touchable}
            onPress={(event) => {
              // The ripple starts first, and shows in this row once the owner has made it the
              // selected one. The option's own onPress comes last, after the choice was reported.
              pulse.start()
              onChange?.(key)
              onPress?.(event)
            }}
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              gap: 12,
              paddingVertical: 10,
              paddingHorizontal: 12,
            }}
          >
            <Circle isSelected={key === value} pulse={pulse} />
            <Typography mb={0} style={{flexShrink: 1}}>
              {text}
            </Typography>
          </TouchableOpacity>
        )}
      />
      {!!error && (
        <Typography variant="body2" hasError>
          {error}
        </Typography>
      )}
    </View>
  )
}
