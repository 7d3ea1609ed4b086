/*
 * Takes a new password twice and adds it to the sign-up data. The typed password goes from the
 * form state to PasswordValidator, which reports through onValidation whether the rules are met,
 * and that opens the button. The form has its own schema besides, which is checked from the mount
 * on.
 */
import {useEffect, useRef, useState} from 'react'
import {Keyboard, type TextInput} from 'react-native'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {PasswordValidator} from '@/components/password/PasswordValidator'
import {SubmitButton} from '@/components/SubmitButton'
import {PasswordInputValidationSchema} from '@/components/validations/PasswordInputValidationSchema'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {analyticsService} from '@/core/analytics/analyticsService'
import type {SignUpStepProps} from '../sign-up/types'

export const PasswordInputCard = ({addToFormData, goToNextPage}: SignUpStepProps) => {
  const confirmation = useRef<TextInput>(null)
  // False until the validator reports, so the button starts closed.
  const [meetsRules, setMeetsRules] = useState(false)
  // Reaching this step is what counts as having submitted the email, so the event goes out on
  // mount.
  useEffect(() => analyticsService.trackAttribution('parent_email_submitted'), [])
  const form = useForm({
    initialValues: {password: '', passwordconfirm: ''},
    schema: PasswordInputValidationSchema,
    validateOnMount: true,
    onSubmit: ({password}) => {
      // The confirmation is left out, so the sign-up data holds the password once.
      addToFormData({password})
      // The submit key leaves the keyboard open, and the marketing page that follows in
      // CreateParentAccount has no text field to use it, so it is closed before the page turns.
      Keyboard.dismiss()
      goToNextPage()
    },
  })
  const password = useFormState(form, ({values}) => values.password)

  return (
    <Form form={form}>
      <PageCard gap={30}>
        <Box>
          <ZuntoInput
            name={form.name('password')}
            label="Create Password"
            placeholder="Enter your password here"
            secureTextEntry
            autoCapitalize="none"
            autoComplete="new-password"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => confirmation.current?.focus()}
          />
          <PasswordValidator password={password} onValidation={setMeetsRules} />
        </Box>
        <ZuntoInput
          name={form.name('passwordconfirm')}
          label="Re-enter your Password"
          placeholder="Re-enter your password here"
          textInputRef={confirmation}
          secureTextEntry
          autoCapitalize="none"
          autoComplete="new-password"
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton label="Next" disabled={!meetsRules} />
      </PageCard>
    </Form>
  )
}
