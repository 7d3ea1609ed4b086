/*
 * Collects the child's legal first and last name on one page. The keyboard's next key leads from
 * the first field to the second, and from there submits the form just as the button does. On a
 * valid submit both names join the flow's data and the next page opens.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {NameInputValidationSchema} from '@/components/validations/NameInputValidationSchema'
import {Form, useForm} from '@/core/form/Form'
import type {InviteStepProps} from './inviteChildFormData'

export const NameInputCard = ({addToFormData, goToNextPage}: InviteStepProps) => {
  // Handed to the last name's input so that the first field can move the focus there.
  const lastName = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {firstname: '', lastname: ''},
    schema: NameInputValidationSchema,
    validateOnMount: true,
    // The values keep the form's own lower-case keys, firstname and lastname, which
    // formatInviteChildData later renames for the request.
    onSubmit: (names) => {
      addToFormData(names)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <ZuntoInput
          name="firstname"
          label="First Name"
          placeholder="Enter your child's legal first name"
          autoComplete="name"
          autoCorrect={false}
          spellCheck={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => lastName.current?.focus()}
          style={{marginBottom: 30}}
        />
        <ZuntoInput
          name="lastname"
          label="Last Name"
          placeholder="Enter your child's legal last name"
          textInputRef={lastName}
          autoCorrect={false}
          spellCheck={false}
          returnKeyType="next"
          onSubmitEditing={() => void form.submit()}
          style={{marginBottom: 30}}
        />
        <SubmitButton label="Next" />
      </PageCard>
    </Form>
  )
}
