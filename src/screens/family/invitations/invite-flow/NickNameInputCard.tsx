import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {InviteCard} from './InviteCard'
import type {InviteStepProps} from './inviteChildFormData'

export const NickNameInputCard = ({addToFormData, goToNextPage}: InviteStepProps) => {
  const form = useForm({
    initialValues: {nickname: ''},
    onSubmit: (names) => {
      addToFormData(names)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <InviteCard>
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
      </InviteCard>
    </Form>
  )
}
