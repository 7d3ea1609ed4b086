import type {Ref} from 'react'
import type {TextInput as NativeTextInput} from 'react-native'
import {useFormField} from '@/core/form/Form'
import {TextInput, type TextInputProps} from '../molecules/TextInput'

interface ZuntoInputProps extends Omit<TextInputProps, 'defaultValue' | 'ref'> {
  /** The field's path in the form around it. */
  name: string
  textInputRef?: Ref<NativeTextInput>
}

interface ZuntoInputBaseProps extends Omit<ZuntoInputProps, 'name'> {
  field: ReturnType<typeof useFormField<string>>
}

/** Shows the form's value and writes only what is typed. An `error` of the caller stands before the form's own. */
export const ZuntoInputBase = ({
  field,
  error,
  onChangeText,
  onBlur,
  textInputRef,
  ...input
}: ZuntoInputBaseProps) => (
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
      field.touch()
      onBlur?.(event)
    }}
  />
)

/** The older kit's field in a form. */
export const ZuntoInput = ({name, ...input}: ZuntoInputProps) => (
  <ZuntoInputBase {...input} field={useFormField(name)} />
)
