/*
 * Lays out two password inputs that belong to the surrounding form, with the rules between them.
 * The form holds both values, and the first is read back here to keep `PasswordValidator` up to
 * date while someone types. The keyboard's submit key leads from the first input to the second,
 * and from there submits the form.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {useFormContext, useFormField} from '@/core/form/Form'
import {PaddingView} from '@/design-system/components/PaddingView'
import {ZuntoInput, type ZuntoInputProps} from '../fields/ZuntoInput'
import {PasswordValidator} from './PasswordValidator'

/**
 * Spread before the other props of both inputs, so an input can still override one of these.
 */
const field: Partial<ZuntoInputProps> = {
  secureTextEntry: true,
  autoComplete: 'new-password',
  autoCapitalize: 'none',
  spellCheck: false,
}

/** A new password with its rules, and the same once more: the form's `password` and `passwordconfirm`. */
export const NewPasswordFields = () => {
  const form = useFormContext<{password: string; passwordconfirm: string}>()
  const {value} = useFormField(form.name('password'))
  const confirmation = useRef<TextInput>(null)
  return (
    <>
      <ZuntoInput
        {...field}
        name={form.name('password')}
        label="Create Password"
        placeholder="Enter your new password here"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <PasswordValidator password={value} />
      <PaddingView factor={2} />
      <ZuntoInput
        {...field}
        name={form.name('passwordconfirm')}
        label="Re-enter your Password"
        placeholder="Re-enter new password here"
        textInputRef={confirmation}
        onSubmitEditing={() => void form.submit()}
      />
    </>
  )
}
