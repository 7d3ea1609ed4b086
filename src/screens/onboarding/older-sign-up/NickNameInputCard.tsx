import {useEffect} from 'react'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {SubmitButton} from '@/components/SubmitButton'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Form, useForm} from '@/core/form/Form'
import {analyticsService} from '@/services/analytics/analyticsService'
import type {SignUpStepProps} from '../sign-up/types'

export const NickNameInputCard = ({addToFormData, goToNextPage}: SignUpStepProps) => {
  useEffect(() => analyticsService.trackAttribution('parent_sign_up_started'), [])
  const form = useForm({
    initialValues: {nickname: ''},
    onSubmit: (values) => {
      addToFormData(values)
      goToNextPage()
    },
  })
  return (
    <Form form={form}>
      <ZuntoCard m={20} p={30} gap={30}>
        <ZuntoInput
          name="nickname"
          label="Nickname (optional)"
          placeholder="What do your kids call you by?"
          autoComplete="off"
          trimWhiteSpace
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton label="Next" />
      </ZuntoCard>
    </Form>
  )
}
