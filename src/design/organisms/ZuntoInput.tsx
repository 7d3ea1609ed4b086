import type {Ref} from 'react'
import type {TextInput as NativeTextInput} from 'react-native'
import {useFormField} from '@/core/form/Form'
import {TextInput, type TextInputProps} from '../molecules/TextInput'

interface ZuntoInputProps extends Omit<TextInputProps, 'value' | 'onChangeText' | 'ref'> {
  /** The field's path in the form around it. */
  name: string
  onChangeText?: (text: string) => void
  textInputRef?: Ref<NativeTextInput>
}

/** The older kit's field in a form: it shows the form's value and writes only what is typed. */
export const ZuntoInput = ({name, onChangeText, onBlur, textInputRef, ...input}: ZuntoInputProps) => {
  const {value = '', error, isTouched, setValue, touch} = useFormField(name)
  return (
    <TextInput
      error={isTouched ? error : undefined}
      {...input}
      ref={textInputRef}
      value={value}
      onChangeText={(text) => {
        setValue(text)
        onChangeText?.(text)
      }}
      onBlur={(event) => {
        touch()
        onBlur?.(event)
      }}
    />
  )
}
