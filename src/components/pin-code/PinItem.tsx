/*
 * Renders one box of a code: a tile that shows the character, and a text field stretched over it
 * that receives the typing. The box doesn't store the character. It reduces each edit to what was
 * inserted and reports that through `onInsert`, with '' for a backspace; the owner answers with a
 * new `value`.
 */
import {useState, type Ref} from 'react'
import {StyleSheet, TextInput, type KeyboardTypeOptions} from 'react-native'
import {Box, type BoxProps} from '@/design-system/components/Box'
import {Text, type TextProps} from '@/design-system/components/Text'

interface PinItemProps extends BoxProps {
  value?: string
  label: string
  onInsert: (text: string) => void
  keyboardType?: KeyboardTypeOptions
  readonly?: boolean
  capitalize?: boolean
  color?: TextProps['color']
  inputRef?: Ref<TextInput>
}

/** One box: a tile with its character, and over it an invisible field that takes the typing. */
export const PinItem = ({
  value,
  label,
  onInsert,
  keyboardType,
  readonly = false,
  capitalize = false,
  color,
  inputRef,
  ...tile
}: PinItemProps) => {
  const [isFocused, setFocused] = useState(false)

  // The field holds its old character; what is new in its text is the insertion.
  const change = (text: string) => {
    // With A in the box, AB and BA both give B, and AA gives A because `replace` removes just the
    // first match. A single character is taken whole, since it has replaced the selected one.
    const inserted = value && text.length > 1 ? text.replace(value, '') : text
    // When the box holds a character, an emptied text is not reported here: `onKeyPress` has
    // already told of the backspace, and it would count twice.
    if (inserted !== '' || !value) onInsert(inserted)
  }

  return (
    <Box
      {...tile}
      width={60}
      height={67}
      borderRadius={15}
      borderWidth={2}
      borderColor={isFocused ? 'black' : 'rgba(0,0,0,0)'}
      backgroundColor="lightGrey"
      justifyContent="center"
    >
      <Text variant="hero" color={color} textAlign="center" aria-hidden={!readonly}>
        {value}
      </Text>
      <TextInput
        ref={inputRef}
        accessibilityLabel={label}
        value={value ?? ''}
        editable={!readonly}
        selectTextOnFocus
        spellCheck={false}
        autoCorrect={false}
        autoComplete="off"
        autoCapitalize={capitalize ? 'characters' : 'none'}
        keyboardType={keyboardType}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onKeyPress={(event) => {
          // Backspace is caught as a key because in an empty field it changes no text, and
          // `onChangeText` would stay silent.
          if (event.nativeEvent.key !== 'Backspace') return
          event.preventDefault()
          onInsert('')
        }}
        onChangeText={change}
        style={styles.field}
      />
    </Box>
  )
}

const styles = StyleSheet.create({
  field: {...StyleSheet.absoluteFill, opacity: 0, textAlign: 'center'},
})
