import {useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {object, ref, string} from 'yup'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {FormFlow} from '@/components/form-flow/FormFlow'
import type {FormFlowStep, IFormFlowComponentProps} from '@/components/form-flow/types'
import {PasswordValidator} from '@/components/password/PasswordValidator'
import {passwordValidationRegex} from '@/components/password/passwordValidations'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {PaddingView} from '@/design-system/components/PaddingView'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {popToTop} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {defaultErrorContent, ErrorModal} from '@/overlays/modal-contents'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useServerAction} from '@/store/requests/useServerAction'
import {resetPassword} from '@/store/session/actions'
import {useBackElement} from './useBackElement'

interface StepProps extends IFormFlowComponentProps {
  token: string
  showBackElement: (isShown: boolean) => void
}

const PasswordInputValidationSchema = object({
  password: string().matches(passwordValidationRegex, 'Password must meet complexity requirements.'),
  passwordconfirm: string()
    .oneOf([ref('password')], 'The passwords do not match. Please check and enter your password again.')
    .required('Required'),
})

const refusal = (
  <ErrorModal
    {...defaultErrorContent.serviceUnavailable}
    title="Uh Oh!"
    body={'Looks like something went wrong.\nPlease try again later.'}
    button={{label: 'Try Again'}}
  />
)

const PasswordInputCard = ({token, showBackElement, goToNextPage}: StepProps) => {
  const {openModal} = useModalSlot()
  const request = useServerAction(resetPassword)
  const [meetsRules, setMeetsRules] = useState(false)
  const confirmation = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {password: '', passwordconfirm: ''},
    schema: PasswordInputValidationSchema,
    validateOnMount: true,
    onSubmit: async ({password}) => {
      showBackElement(false)
      const {ok} = await request.run({recoveryToken: token, newPassword: password})
      if (ok) return
      showBackElement(true)
      openModal({name: 'Uh Oh!', component: refusal})
    },
  })
  const password = useFormState(form, ({values}) => values.password)
  const isValid = useFormState(form, (state) => state.isValid)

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
        <ZuntoButton
          mt={30}
          label="Create New Password"
          disabled={!isValid || !meetsRules}
          isLoading={request.isLoading}
          isFailed={request.isFailed}
          onLoadingFinish={() => !request.isFailed && goToNextPage()}
          onPress={() => void form.submit()}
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

const steps: FormFlowStep[] = [
  {stepName: 'Password', component: PasswordInputCard},
  {stepName: 'Reset Password Success', component: ResetPasswordSuccess},
]

/** Where the mailed link leads: a new password for whoever holds its token. */
export const ResetPassword = () => {
  const {token} = useScreenParams('ResetPassword')
  const showBackElement = useBackElement()
  return (
    <FormFlow
      componentData={steps}
      renderSwipePage={({ItemComponent, ...page}) => (
        <ItemComponent {...page} token={token} showBackElement={showBackElement} />
      )}
    />
  )
}
