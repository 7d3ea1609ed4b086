/*
 * Draws an underlined row that looks like a text field but acts as a button, with an optional
 * label above and a triangle at its end. It holds no value: the owner passes the text to show and
 * opens the chooser in onPress. SelectField and ZuntoDatePicker are both built on it.
 */
import Entypo from '@expo/vector-icons/Entypo'
import {Pressable, StyleSheet} from 'react-native'
import {useFormRest} from '@/core/form/Form'
import type {SpokenError} from '@/design-system/components/LiveRegion'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'

interface FieldButtonProps {
  label?: string
  /** For a field without a label. */
  accessibilityLabel?: string
  /** What has been chosen; the placeholder shows while nothing has. */
  text?: string
  /**
   * It is spoken as well as shown. The label "Date of birth" with the placeholder "Choose a date"
   * is read as "Date of birth, Choose a date"; once there is text, that takes the placeholder's
   * place, and empty parts are left out.
   */
  placeholder?: string
  placeholderColor?: string
  hasError?: boolean
  spokenError?: SpokenError
  disabled?: boolean
  onPress: () => void
}

/** A field that isn't typed in but opens something to choose from. */
export const FieldButton = ({
  label,
  accessibilityLabel = label,
  text,
  placeholder = '',
  placeholderColor = colors.darkGrey,
  hasError = false,
  spokenError,
  disabled = false,
  onPress,
}: FieldButtonProps) => {
  // This is a function that is asked at the moment of the press, not a value fixed at render.
  const isResting = useFormRest()
  // A disabled row still shows its text, but in the regular face and the placeholder's colour, as
  // if nothing had been chosen.
  const isChosen = !!text && !disabled
  // An error wins over both other cases, so even a chosen text turns red.
  const color = hasError ? colors.errorRed : isChosen ? colors.black : placeholderColor
  return (
    <>
      {label ? (
        <Text fontFamily="bold" fontSize={14} lineHeight={20} aria-hidden>
          {label}
        </Text>
      ) : null}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[accessibilityLabel, text || placeholder].filter(Boolean).join(', ')}
        accessibilityState={{disabled}}
        {...spokenError}
        disabled={disabled}
        // What is chosen now would be dropped.
        onPress={() => {
          if (!isResting()) onPress()
        }}
        style={[styles.row, {borderColor: hasError ? colors.errorRed : colors.black}]}
      >
        <Text
          fontFamily={isChosen ? 'bold' : 'regular'}
          fontSize={14}
          color={color}
          pb={5}
          numberOfLines={1}
          flexShrink={1}
        >
          {text || placeholder}
        </Text>
        <Entypo name="triangle-down" size={20} color={colors.black} style={styles.triangle} />
      </Pressable>
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 35,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
  },
  triangle: {marginRight: 15, marginBottom: 5},
})
