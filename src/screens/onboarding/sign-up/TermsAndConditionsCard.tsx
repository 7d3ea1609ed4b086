/*
 * Shows the terms of use and, once they are accepted, creates the parent's account from what the
 * earlier steps collected. Accepting runs signUp, which looks up an attribution ID, dispatches the
 * creation and passes the outcome through withAccount. Success leads to the next step, and a
 * refusal opens a modal over this one.
 */
import {useEffect, useEffectEvent} from 'react'
import {useBlockingRequest} from '@/components/useBlockingRequest'
import {captureWarning} from '@/core/tracking/breadcrumbs'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {APP_TERMS_HTML_URL, APP_TERMS_PDF_URL} from '@/core/config/documents'
import {TermsWebView} from '@/screens/terms/TermsWebView'
import {analyticsService} from '@/core/analytics/analyticsService'
import {validateUsersEmailExists} from '@/store/members/userService'
import {createParentUser} from '@/store/parent/actions'
import type {CreateParentUserRequest} from '@/store/parent/types'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk} from '@/store/types'
import {AccountErrorModal} from '../AccountErrorModal'
import {withAccount} from '../withAccount'
import type {SignUpStepProps} from './types'

const CONFIRMATION =
  "I have read, understood and agree to Zunto's Terms of Use for me, and on behalf of my child(ren)."

/** The account is made all the same without it. */
const findAttributionId = async () => {
  try {
    return await analyticsService.getAttributionId()
  } catch {
    // The failure is only noted; the request then goes out with an undefined ID.
    captureWarning(
      'Missing vendors attribution ID for parent creation. Any child invited by this user will not be associated with their attributed install.',
    )
    return undefined
  }
}

const signUp =
  (account: CreateParentUserRequest): AppThunk<Promise<Outcome<void>>> =>
  async (dispatch) => {
    // Awaited first because the ID travels inside the creation request.
    const vendorsAttributionId = await findAttributionId()
    const outcome = await dispatch(createParentUser({...account, vendorsAttributionId}))
    // The e-mail check is handed over as a function, so withAccount decides whether it runs.
    return withAccount(outcome, () => validateUsersEmailExists(account.email))
  }

/** Whoever accepts the terms gets an account. */
export const TermsAndConditionsCard = ({
  formData,
  addToFormData,
  goToNextPage,
  setHeaderTitle,
}: SignUpStepProps) => {
  const request = useServerAction(signUp)
  const {openModal} = useModalSlot()
  // The form data is partial, so missing required texts become empty strings, while a missing
  // nickname stays undefined.
  const {firstname = '', lastname = '', nickname, email = '', password = ''} = formData
  const button = useBlockingRequest(request, {
    onDone: goToNextPage,
    onRefused: (error) => {
      // The cast relies on signUp's refusals carrying hasAccount, which the modal needs.
      const {hasAccount} = error as {hasAccount: boolean}
      openModal({name: 'Uh oh!', component: <AccountErrorModal username={email} hasAccount={hasAccount} />})
    },
  })
  // An effect event lets the effect below run on mount alone and still call the current setter.
  const nameHeader = useEffectEvent(setHeaderTitle)

  useEffect(() => {
    nameHeader('Terms of Use')
    analyticsService.trackAttribution('parent_marketing_consent_complete')
    return () => nameHeader('Create Account')
  }, [])

  const accept = () => {
    // The request states the acceptance itself instead of reading it back from formData. A
    // marketing choice that was never made is sent as false.
    addToFormData({termsAndCondition: true})
    void request.run({
      firstName: firstname,
      lastName: lastname,
      nickName: nickname,
      email,
      password,
      zuntoConsentPreference: !!formData.marketingPerference,
      acceptedTermsAndConditions: true,
    })
  }

  return (
    <TermsWebView
      htmlURL={APP_TERMS_HTML_URL}
      pdfURL={APP_TERMS_PDF_URL}
      confirmationText={CONFIRMATION}
      acceptButtonProps={{label: 'I Agree, Sign Me Up', ...button}}
      onTermsAccept={accept}
      disableAcceptUntilScroll={false}
    />
  )
}
