/*
 * Walks an invited child through five steps, from the date of birth to a closing page, that
 * together make an account. AcceptChildInvite reads the screen's parameters, Acceptance settles
 * the email address, and StepFlow is given the steps and what the invitation says. A step that
 * asks something puts its answer into the shared formData with addToFormData before the page
 * turns. The VQL terms step sends the gathered answers, so the account isn't made before that
 * point.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {PageCard} from '@/components/PageCard'
import {NewPasswordFields} from '@/components/password/NewPasswordFields'
import {SubmitButton} from '@/components/SubmitButton'
import {PasswordInputValidationSchema} from '@/components/validations/PasswordInputValidationSchema'
import {APP_TERMS_HTML_URL, APP_TERMS_PDF_URL} from '@/core/config/documents'
import {Form, useForm} from '@/core/form/Form'
import {navigate, resetToSignIn} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useReadingLoader} from '@/overlays/loader/useReadingLoader'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {getErrorModalProps} from '@/screens/family/invitations/getErrorModalProps'
import {TermsWebView} from '@/screens/terms/TermsWebView'
import {bodyOf} from '@/store/http/RequestFailure'
import {getInvitedChildEmail} from '@/store/members/userService'
import type {AcceptStepProps, AcceptInviteFormData, Invitation} from './acceptInviteFormData'
import {DOBCard} from './DOBCard'
import {useConfirmLeaving} from './useConfirmLeaving'
import {VqlTermsOfUseCard} from './VqlTermsOfUseCard'

const PasswordInputCard = ({isPageShowing, addToFormData, goToNextPage}: AcceptStepProps) => {
  useConfirmLeaving(isPageShowing)
  const form = useForm({
    initialValues: {password: '', passwordconfirm: ''},
    schema: PasswordInputValidationSchema,
    validateOnMount: true,
    // Both password fields are stored, though the request later picks out only password.
    onSubmit: (passwords) => {
      addToFormData(passwords)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <NewPasswordFields />
        <SubmitButton mt={30} label="Next" />
      </PageCard>
    </Form>
  )
}

/**
 * The email comes from formData, where the date of birth step put it, and goes to the sign-in
 * screen as the username.
 */
const RegistrationCompleteCard = ({formData}: AcceptStepProps) => (
  <SuccessPage
    iconSource="flagIcon"
    title="You're all set!"
    paragraph="Welcome to Zunto!"
    buttonProps={{label: 'Get Started', onPress: () => navigate('SignIn', {username: formData.email})}}
  />
)

/** The address that was invited. The mailed link doesn't say it, so it is asked for; without one nothing goes on. */
const useFetchChildEmail = (memberId: string, initialEmail = '') => {
  const [email, setEmail] = useState(initialEmail)
  // Reading counts as begun from the first render when an address has to be fetched, so there is
  // no moment without the loader before the effect runs.
  const [isReading, setReading] = useState(!initialEmail)
  const {openModal} = useModalSlot()

  useReadingLoader(isReading)
  const explain = useEffectEvent((failure: unknown) => {
    const content = getErrorModalProps(bodyOf(failure))
    // Whatever getErrorModalProps chose for the button stays, apart from onPress: without an
    // address the sign-up can't be finished, so the way out is sign-in.
    const button = {...content.button, onPress: () => resetToSignIn()}
    openModal({
      name: content.title,
      component: <ErrorModal {...content} button={button} />,
      config: {isStatic: true},
    })
  })

  useEffect(() => {
    // An address that came with the screen's parameters is taken as it is, and nothing is fetched.
    if (initialEmail) return
    let isHere = true
    getInvitedChildEmail(memberId)
      .then(setEmail)
      .catch((failure) => isHere && explain(failure))
      .finally(() => setReading(false))
    // Once the page has gone, a late failure mustn't open its modal over another screen; the catch
    // above reads this flag.
    return () => {
      isHere = false
    }
  }, [initialEmail, memberId])

  return email
}

const ZuntoTermsOfUseCard = ({isPageShowing, addToFormData, goToNextPage}: AcceptStepProps) => {
  useConfirmLeaving(isPageShowing)

  const accept = () => {
    addToFormData({acceptedAppTermsAndConditions: true})
    goToNextPage()
  }

  return (
    <TermsWebView
      htmlURL={APP_TERMS_HTML_URL}
      pdfURL={APP_TERMS_PDF_URL}
      name="Terms of Use"
      disableAcceptUntilScroll={false}
      acceptButtonProps={{label: 'I Agree, Next'}}
      onTermsAccept={accept}
    />
  )
}

/**
 * The order matters: the fourth step reads from formData what the first three put there, and the
 * last one reads the email.
 */
const steps: Step<AcceptInviteFormData, Invitation>[] = [
  {stepName: 'DOB', component: DOBCard},
  {stepName: 'Password', component: PasswordInputCard},
  {stepName: 'Terms of Use', component: ZuntoTermsOfUseCard},
  {stepName: 'VQL Terms of Use', component: VqlTermsOfUseCard},
  {stepName: 'Registration Complete', component: RegistrationCompleteCard},
]

interface AcceptanceProps {
  memberId: string
  email?: string
  dateOfBirth?: string
}

/**
 * The email's state takes its starting value only at mount. The key that AcceptChildInvite sets
 * makes a new mount for another memberId; without it a second invitation could keep the first
 * one's address.
 */
const Acceptance = ({memberId, email: givenEmail, dateOfBirth}: AcceptanceProps) => {
  const email = useFetchChildEmail(memberId, givenEmail)
  return (
    <StepFlow
      title="Create Account"
      steps={steps}
      shared={{memberId, email, childDateOfBirth: dateOfBirth}}
      leavesByBackButton
    />
  )
}

/** An invited child makes an account. */
export const AcceptChildInvite = () => {
  const {memberId, email, dateOfBirth} = useScreenParams('ChildAcceptInvitationScreen')
  // The link of another invitation starts afresh.
  return <Acceptance key={memberId} {...{memberId, email, dateOfBirth}} />
}
