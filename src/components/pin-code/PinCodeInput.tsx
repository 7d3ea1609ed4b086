import {useRef} from 'react'
import type {KeyboardTypeOptions, TextInput} from 'react-native'
import {Box, type BoxProps} from '@/design-system/components/Box'
import {readAs} from '@/design-system/components/pictureRole'
import type {TextProps} from '@/design-system/components/Text'
import {charactersOf, insertIntoPin} from './code'
import {PinItem} from './PinItem'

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
          ml={index === 0 ? 0 : gap}
        />
      ))}
    </Box>
  )
}
