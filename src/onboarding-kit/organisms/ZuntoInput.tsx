import type {Ref} from 'react'
import type {TextInput as NativeTextInput} from 'react-native'
import type {FieldName} from '@/core/form/createFormStore'
import {useFormField} from '@/core/form/Form'
import {useTrimming} from '@/core/form/useTrimming'
import {TextInput, type TextInputProps} from '../molecules/TextInput'

interface ZuntoInputProps extends Omit<TextInputProps, 'defaultValue' | 'ref'> {
  name: FieldName
  textInputRef?: Ref<NativeTextInput>
}

/**
 * The older kit's field in a form. It shows the form's value and writes only what is typed. An `error` of the caller
 * stands before the form's own.
 */
export const ZuntoInput = ({
  name,
  error,
  onChangeText,
  onBlur,
  textInputRef,
  trimWhiteSpace = false,
  ...input
}: ZuntoInputProps) => {
  const field = useFormField(name)
  const trim = useTrimming(name, trimWhiteSpace)
  return (
    <TextInput
      {...input}
      ref={textInputRef}
      error={error ?? (field.isTouched ? field.error : undefined)}
      defaultValue={field.value ?? ''}
      onChangeText={(text) => {
        if (field.isHeld()) return false
        field.setValue(text)
        return onChangeText?.(text)
      }}
      onBlur={(event) => {
        trim()
        field.touch()
        onBlur?.(event)
      }}
    />
  )
}
