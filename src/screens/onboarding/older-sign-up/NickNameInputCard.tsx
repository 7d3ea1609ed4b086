/*
 * Takes an optional nickname, stores it and turns the page, and reports an attribution event when
 * the step mounts.
 */
import {useEffect} from 'react'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {analyticsService} from '@/services/analytics/analyticsService'
import type {SignUpStepProps} from '../sign-up/types'

export const NickNameInputCard = ({addToFormData, goToNextPage}: SignUpStepProps) => {
  // The empty list keeps renders caused by typing from sending the event again.
  useEffect(() => analyticsService.trackAttribution('parent_sign_up_started'), [])
  // No schema is given, so an untouched field doesn't hold the parent up: the nickname then goes
  // on as ''.
  const form = useForm({
    initialValues: {nickname: ''},
    onSubmit: (values) => {
      addToFormData(values)
      goToNextPage()
    },
  })
  return (
    <Form form={form}>
      <PageCard gap={30}>
        <ZuntoInput
          name="nickname"
          label="Nickname (optional)"
          placeholder="What do your kids call you by?"
          autoComplete="off"
          trimWhiteSpace
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton label="Next" />
      </PageCard>
    </Form>
  )
}
