import {useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import type {FormData} from '@/components/form-flow/types'
import {TitleHeader} from '@/components/header/TitleHeader'
import {PasswordValidator} from '@/components/password/PasswordValidator'
import {SubmitButton} from '@/components/SubmitButton'
import {PasswordInputValidationSchema} from '@/components/validations/PasswordInputValidationSchema'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {PaddingView} from '@/design-system/components/PaddingView'
import {popToTop} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {defaultErrorContent, ErrorModal} from '@/overlays/modal-contents'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useServerAction} from '@/store/requests/useServerAction'
import {resetPassword} from '@/store/session/actions'

interface Shared {
  token: string
}

const refusal = (
  <ErrorModal
    {...defaultErrorContent.serviceUnavailable}
    title="Uh Oh!"
    body={'Looks like something went wrong.\nPlease try again later.'}
    button={{label: 'Try Again'}}
  />
)

const PasswordInputCard = ({token, goToNextPage}: StepProps<FormData, Shared>) => {
  const {openModal} = useModalSlot()
  const request = useServerAction(resetPassword)
  const [meetsRules, setMeetsRules] = useState(false)
  const confirmation = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {password: '', passwordconfirm: ''},
    schema: PasswordInputValidationSchema,
    validateOnMount: true,
    onSubmit: async ({password}) => {
      const outcome = await request.run({recoveryToken: token, newPassword: password})
      if (!outcome.ok) openModal({name: 'Uh Oh!', component: refusal})
      return outcome
    },
  })
  const password = useFormState(form, ({values}) => values.password)

  return (
    <Form form={form}>
      <ZuntoCard m={10} p={30}>
        <ZuntoInput
          name="password"
          label="Create Password"
          placeholder="Enter your new password here"
          secureTextEntry
          autoComplete="new-password"
          autoCapitalize="none"
          spellCheck={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => confirmation.current?.focus()}
        />
        <PasswordValidator password={password} onValidation={setMeetsRules} />
        <PaddingView factor={2} />
        <ZuntoInput
          name="passwordconfirm"
          label="Re-enter your Password"
          placeholder="Re-enter new password here"
          textInputRef={confirmation}
          secureTextEntry
          autoComplete="new-password"
          autoCapitalize="none"
          spellCheck={false}
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton
          mt={30}
          label="Create New Password"
          disabled={!meetsRules}
          request={request}
          onDone={goToNextPage}
          holdsFlow
        />
      </ZuntoCard>
    </Form>
  )
}

const ResetPasswordSuccess = () => (
  <SuccessCard
    iconSource="flagIcon"
    title="Awesome"
    paragraph="You've reset your password."
    buttonProps={{label: 'Back to Home', onPress: popToTop}}
  />
)

const steps: Step<FormData, Shared>[] = [
  {stepName: 'Password', component: PasswordInputCard, showSecondaryElement: false},
  {stepName: 'Reset Password Success', component: ResetPasswordSuccess},
]

/** Where the mailed link leads: a new password for whoever holds its token. */
export const ResetPassword = () => {
  const {token} = useScreenParams('ResetPassword')
  return <StepFlow title="Reset Password" steps={steps} shared={{token}} Header={TitleHeader} />
}
