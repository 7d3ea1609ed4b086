/*
 * Lets someone who has forgotten their password ask for a reset link by mail. The first card
 * checks the address and sends it; once the request has succeeded the flow moves to a card that
 * confirms the mail and leads back to the login. The address isn't passed between the cards, as
 * the second doesn't show it.
 */
import {object, string} from 'yup'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {popToTop} from '@/routing/navigation'
import {useServerAction} from '@/store/requests/useServerAction'
import {forgotPassword} from '@/store/session/actions'

/**
 * The two rules have their own texts: an empty field reads "Required", while something like
 * "anna@" is told to be a valid address.
 */
const EmailInputValidationSchema = object({
  email: string().email('Please enter a valid email address.').required('Required'),
})

const EmailInputCard = ({goToNextPage}: StepProps) => {
  // One request state serves both the form, which starts it, and the submit button, which shows
  // its progress and outcome.
  const request = useServerAction(forgotPassword)
  // `run` receives the form's values as they are, so the field name `email` is also the name that
  // `forgotPassword` is given. Renaming the field changes the request's argument. Validation on
  // mount marks the empty form as invalid before anything is typed.
  const form = useForm({
    initialValues: {email: ''},
    schema: EmailInputValidationSchema,
    validateOnMount: true,
    onSubmit: request.run,
  })

  return (
    <Form form={form}>
      <PageCard>
        <Text variant="body1-book" textAlign="center" mb={30}>
          Please enter your email address and we'll send you a link to reset password.
        </Text>
        <ZuntoInput
          name={form.name('email')}
          label="Email"
          placeholder="Enter your email here"
          autoCapitalize="none"
          autoComplete="email"
          inputMode="email"
          spellCheck={false}
          returnKeyType="next"
          trimWhiteSpace
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton mt={30} label="Send Link" request={request} onDone={goToNextPage} />
      </PageCard>
    </Form>
  )
}

/**
 * Its button leaves the flow altogether by going to the top of the stack, not one step back to the
 * address.
 */
const ForgotPasswordSuccess = () => (
  <PageCard alignItems="center">
    <Svg source="emailSent" width={100} height={100} />
    <Text variant="h2" mt={30} mb={25} accessibilityRole="header">
      Done
    </Text>
    <Text variant="body1-book" textAlign="center" opacity={0.87} mb={30}>
      We sent you an email with a link to reset your password.
    </Text>
    <ZuntoButton label="Back to Login" onPress={popToTop} />
  </PageCard>
)

/**
 * The confirmation must come last: it states that the mail was sent, which holds only after the
 * first card's request.
 */
const steps: Step[] = [
  {
    stepName: 'Email',
    component: EmailInputCard,
    showSecondaryElement: false,
    backgroundImage: 'FormFlowDefault',
  },
  {stepName: 'Forgot Password Success', component: ForgotPasswordSuccess},
]

/** Asks for the mail with the link that opens `ResetPassword`. */
export const ForgotPassword = () => <StepFlow title="Forgot Password" steps={steps} Header={TitleHeader} />
