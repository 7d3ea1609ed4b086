/*
 * Changes the password in three steps: prove the present one, choose a new one, read that it
 * worked. The first step has the back end check the password and puts it into the flow's form
 * data; the second takes it from there and sends it together with the new one. Each step moves on
 * only after its request has succeeded.
 */
import {useEffect} from 'react'
import {object, string} from 'yup'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {type StepProps, StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {navigate, resetToTabs} from '@/routing/navigation'
import {UnknownEnd} from '@/store/orders/fate'
import {useServerAction} from '@/store/requests/useServerAction'
import {changePassword} from '@/store/session/actions'
import {NewPasswordForm} from './NewPasswordForm'
import {usePasswordCheck} from './usePasswordCheck'

/**
 * What the steps share: written by the first, read by the second.
 */
interface PasswordChange {
  oldPassword: string
}

const schema = object({oldPassword: string().required('Required')})

/** Nobody changes the password of a phone that was left lying open. */
const CurrentPasswordInputCard = ({addToFormData, goToNextPage}: StepProps<PasswordChange>) => {
  // `message` goes to the field, while the rest is the request state that the submit button shows.
  const {message, ...request} = usePasswordCheck('Incorrect password.')
  const form = useForm({
    initialValues: {oldPassword: ''},
    schema,
    validateOnMount: true,
    // `run` hands both arguments to the check, which calls the function only if the password is
    // right. A wrong one leaves the member on this card with the message below the field.
    onSubmit: ({oldPassword}) =>
      request.run(oldPassword, () => {
        // Stored before moving on, since the next card reads it from `formData`.
        addToFormData({oldPassword})
        goToNextPage()
      }),
  })

  return (
    <Form form={form}>
      <PageCard>
        <ZuntoInput
          name={form.name('oldPassword')}
          label="Current Password"
          placeholder="Enter your current password"
          secureTextEntry
          autoComplete="current-password"
          autoCapitalize="none"
          returnKeyType="next"
          submitBehavior="submit"
          externalError={message}
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton mt={30} label="Next" request={request} />
      </PageCard>
    </Form>
  )
}

const NewPasswordInputCard = ({
  formData: {oldPassword},
  goToNextPage,
  setSecondaryHeaderElement,
}: StepProps<PasswordChange>) => {
  const request = useServerAction(changePassword)
  // After a refusal there is only the way back.
  useEffect(() => {
    // An empty fragment is an element that draws nothing, which is not the same as passing
    // `undefined`. Once `isFailed` is false again, as the effect's dependencies show, the override
    // is withdrawn.
    setSecondaryHeaderElement(request.isFailed ? <></> : undefined)
  }, [request.isFailed, setSecondaryHeaderElement])
  // The form knows only the new password; `save` adds the old one. An `UnknownEnd` gets its own
  // text because the change may have gone through, and then the old password would no longer be
  // the right one.
  return (
    <NewPasswordForm
      request={request}
      save={(newPassword) => request.run({oldPassword, newPassword})}
      explain={(failure) =>
        failure instanceof UnknownEnd
          ? 'Looks like something went wrong. It isn’t known yet whether your password has changed. Please try again, or log in with the new one.'
          : 'Looks like something went wrong. We were unable to change your password.'
      }
      onDone={goToNextPage}
    />
  )
}

const ChangePasswordSuccess = () => (
  <SuccessPage
    iconSource="flagIcon"
    title="Awesome"
    paragraph="You've reset your password."
    buttonProps={{label: 'Back to Home', onPress: () => navigate('SettingScreen')}}
  />
)

/**
 * The order matters: the second step sends the `oldPassword` that the first has collected.
 */
const steps: Step<PasswordChange>[] = [
  {
    stepName: 'Current Password',
    component: CurrentPasswordInputCard,
    showSecondaryElement: false,
    backgroundImage: 'FormFlowDefault',
  },
  {stepName: 'New Password', component: NewPasswordInputCard},
  {stepName: 'Change Password', component: ChangePasswordSuccess},
]

/** A new password for whoever knows the present one. */
export const ChangePassword = () => (
  <StepFlow title="Password Reset" steps={steps} Header={TitleHeader} onClose={resetToTabs} />
)
