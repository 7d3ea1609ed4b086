/*
 * Shows the second set of terms and, once they are accepted, asks the server to make the child's
 * account. The request is built from formData in accept, sent by join and judged by withAccount.
 * TermsWebView's button gets that request with its two ways out: goToNextPage when it is done,
 * explain when it is refused.
 */
import {VQL_TERMS_HTML_URL, VQL_TERMS_PDF_URL} from '@/core/config/documents'
import {dateFormats, formatDate} from '@/core/format/dates'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {TermsWebView} from '@/screens/terms/TermsWebView'
import {acceptChildInvite, isInviteAccepted} from '@/store/invitations/actions'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk} from '@/store/types'
import {AccountErrorModal} from '../../AccountErrorModal'
import {withAccount} from '../../withAccount'
import type {AcceptStepProps} from './acceptInviteFormData'
import {useConfirmLeaving} from './useConfirmLeaving'

/**
 * The second argument is a way to ask whether this member's invite was accepted after all, for
 * when the outcome alone doesn't tell.
 */
const join =
  (acceptance: Parameters<typeof acceptChildInvite>[0]): AppThunk<Promise<Outcome<void>>> =>
  async (dispatch) =>
    withAccount(await dispatch(acceptChildInvite(acceptance)), () => isInviteAccepted(acceptance.memberId))

/** The last thing to accept; with it the account is made. */
export const VqlTermsOfUseCard = ({
  isPageShowing,
  formData,
  addToFormData,
  goToNextPage,
}: AcceptStepProps) => {
  useConfirmLeaving(isPageShowing)
  const {openModal} = useModalSlot()
  const request = useServerAction(join)

  const accept = () => {
    addToFormData({acceptedVqlTermsAndConditions: true})
    // This formData belongs to the current render and may not hold the flag just added, so
    // acceptedVqlTermsAndConditions is written out as true below.
    const {memberId, email, password, dob, acceptedAppTermsAndConditions} = formData
    return request.run({
      memberId,
      email,
      password,
      dateOfBirth: formatDate(dob, dateFormats.LONG_YEAR_MONTH_DAY),
      acceptedAppTermsAndConditions,
      acceptedVqlTermsAndConditions: true,
    })
  }

  const explain = (error: unknown) => {
    // The cast isn't checked at run time: it relies on a refused join carrying hasAccount, which
    // picks between the two texts of AccountErrorModal.
    const {hasAccount} = error as {hasAccount: boolean}
    openModal({
      name: 'Sorry',
      component: <AccountErrorModal username={formData.email} hasAccount={hasAccount} />,
    })
  }

  return (
    <TermsWebView
      htmlURL={VQL_TERMS_HTML_URL}
      pdfURL={VQL_TERMS_PDF_URL}
      name="Zunto Smart Card Terms & Conditions"
      acceptButtonProps={{
        label: 'I Agree, Next',
        request,
        onDone: goToNextPage,
        onRefused: explain,
      }}
      onTermsAccept={accept}
    />
  )
}
