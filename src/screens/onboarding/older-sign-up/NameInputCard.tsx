/*
 * Takes a parent's legal first and last name, stores them in the sign-up data and turns the page.
 * The next key moves the focus through the lastName ref, and the last field submits the form.
 * SubmitButton is given no handler, so it has to stand inside Form.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {NameInputValidationSchema} from '@/components/validations/NameInputValidationSchema'
import {Form, useForm} from '@/core/form/Form'
import type {SignUpStepProps} from '../sign-up/types'

export const NameInputCard = ({addToFormData, goToNextPage}: SignUpStepProps) => {
  const lastName = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {firstname: '', lastname: ''},
    schema: NameInputValidationSchema,
    validateOnMount: true,
    // The field names are the keys of the object handed on, so renaming a field changes the
    // sign-up data too. Storing comes before the page turns.
    onSubmit: (names) => {
      addToFormData(names)
      goToNextPage()
    },
  })
  return (
    <Form form={form}>
      <PageCard gap={30}>
        <ZuntoInput
          name="firstname"
          label="First Name"
          placeholder="Enter your legal first name here"
          autoComplete="given-name"
          autoCorrect={false}
          spellCheck={false}
          trimWhiteSpace
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => lastName.current?.focus()}
        />
        <ZuntoInput
          name="lastname"
          label="Last Name"
          placeholder="Enter your legal last name here"
          autoComplete="family-name"
          autoCorrect={false}
          spellCheck={false}
          trimWhiteSpace
          textInputRef={lastName}
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton label="Next" />
      </PageCard>
    </Form>
  )
}
