/*
 * Asks for an optional nickname and passes it on with the flow's data.
 */
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import type {InviteStepProps} from './inviteChildFormData'

export const NickNameInputCard = ({addToFormData, goToNextPage}: InviteStepProps) => {
  // There is no schema, so a blank field submits as well. An empty nickname is stored as an empty
  // string, and getPresentationInviteChildData then leaves its row out of the confirmation.
  const form = useForm({
    initialValues: {nickname: ''},
    onSubmit: (names) => {
      addToFormData(names)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <ZuntoInput
          name="nickname"
          label="Nickname (optional)"
          placeholder="Enter your child's nickname"
          autoComplete="name"
          spellCheck={false}
          trimWhiteSpace
          returnKeyType="next"
          onSubmitEditing={() => void form.submit()}
          style={{marginBottom: 30}}
        />
        <SubmitButton label="Next" />
      </PageCard>
    </Form>
  )
}
