import {useState, type Ref, useRef} from 'react'
import {StyleSheet, type TextInput, type KeyboardTypeOptions} from 'react-native'
import {Box, type BoxProps} from '@/design-system/components/Box'
import type {SpokenError} from '@/design-system/components/LiveRegion'
import {readAs} from '@/design-system/components/pictureRole'
import {Text, type TextProps} from '@/design-system/components/Text'
import {TextBox} from '@/design-system/components/TextBox'
import {insertedText, charactersOf, insertIntoPin} from './code'

interface PinItemProps extends BoxProps {
  value?: string
  /** How many characters the whole code has. */
  length: number
  label: string
  onInsert: (text: string) => void
  keyboardType?: KeyboardTypeOptions
  readonly?: boolean
  capitalize?: boolean
  color?: TextProps['color']
  onSubmitEditing?: () => void
  spokenError?: SpokenError
  inputRef?: Ref<TextInput>
}

/** One box: a tile with its character, and over it an invisible field that takes the typing. */
const PinItem = ({
  value,
  length,
  label,
  onInsert,
  keyboardType,
  readonly = false,
  capitalize = false,
  color,
  onSubmitEditing,
  spokenError,
  inputRef,
  ...tile
}: PinItemProps) => {
  const [isFocused, setFocused] = useState(false)

  // An emptied text is a backspace, which the key has reported.
  const change = (text: string) => {
    const inserted = insertedText(value, text, length, capitalize)
    if (inserted) onInsert(inserted)
  }

  const pressKey = (key: string) => {
    if (key === 'Backspace') onInsert('')
    // Typed over its like, a character is no change to a browser and to Android. Where it is one, it just comes twice.
    else if (key === value) onInsert(key)
    else return false
    return true
  }

  return (
    <Box
      {...tile}
      width={60}
      flexShrink={1}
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
      {readonly ? null : (
        <TextBox
          ref={inputRef}
          accessibilityLabel={label}
          {...spokenError}
          value={value ?? ''}
          selectTextOnFocus
          spellCheck={false}
          autoCorrect={false}
          autoComplete="off"
          autoCapitalize={capitalize ? 'characters' : 'none'}
          keyboardType={keyboardType}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          onKeyPress={(event) => {
            if (pressKey(event.nativeEvent.key)) event.preventDefault()
          }}
          onChangeText={change}
          onSubmitEditing={onSubmitEditing}
          style={styles.field}
        />
      )}
    </Box>
  )
}

interface PinCodeInputProps extends Omit<BoxProps, 'children'> {
  length: number
  value?: string
  onChange?: (code: string) => void
  keyboardType?: KeyboardTypeOptions
  readonly?: boolean
  gap?: number
  autoCapitalize?: boolean
  color?: TextProps['color']
  /** The keyboard's return key. */
  onSubmitEditing?: () => void
  spokenError?: SpokenError
}

/** A short code, one box a character. Its owner holds the code. */
export const PinCodeInput = ({
  length,
  value = '',
  onChange,
  keyboardType = 'default',
  readonly = false,
  gap = 10,
  autoCapitalize = false,
  color = 'black',
  onSubmitEditing,
  spokenError,
  ...row
}: PinCodeInputProps) => {
  const fields = useRef<(TextInput | null)[]>([])

  const insert = (index: number, text: string) => {
    const {code, focus} = insertIntoPin(value, length, index, text)
    if (focus !== undefined) fields.current[focus]?.focus()
    if (code !== undefined) onChange?.(code)
  }

  return (
    <Box
      flexDirection="row"
      justifyContent="space-between"
      maxWidth="100%"
      {...(readonly && readAs([...value].join(' ')))}
      {...row}
    >
      {charactersOf(value, length).map((character, index) => (
        <PinItem
          key={index}
          inputRef={(field) => {
            fields.current[index] = field
          }}
          label={`Character ${index + 1} of ${length}`}
          value={character}
          length={length}
          onInsert={(text) => insert(index, text)}
          keyboardType={keyboardType}
          readonly={readonly}
          capitalize={autoCapitalize}
          color={color}
          onSubmitEditing={onSubmitEditing}
          spokenError={spokenError}
          ml={index === 0 ? 0 : gap}
        />
      ))}
    </Box>
  )
}

const styles = StyleSheet.create({
  // What is wholly transparent can't be pressed on an iPhone, nor reached by Android's screen reader.
  field: {...StyleSheet.absoluteFill, opacity: 0.02, textAlign: 'center'},
})
