import {VQL_TERMS_HTML_URL, VQL_TERMS_PDF_URL} from '@/core/config/documents'
import {dateFormats, formatDate} from '@/core/format/dates'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {TermsWebView} from '@/screens/terms/TermsWebView'
import {acceptChildInvite} from '@/store/invitations/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import {ACCOUNT_UNKNOWN, AccountErrorModal} from '../../AccountErrorModal'
import type {AcceptStepProps} from './acceptInviteFormData'
import {useConfirmLeaving} from './useConfirmLeaving'

/** The last thing to accept; with it the account is made. */
export const VqlTermsOfUseCard = ({
  isPageShowing,
  formData,
  addToFormData,
  goToNextPage,
}: AcceptStepProps) => {
  useConfirmLeaving(isPageShowing)
  const {openModal} = useModalSlot()
  const request = useServerAction(acceptChildInvite)

  const accept = () => {
    addToFormData({acceptedVqlTermsAndConditions: true})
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

  const explain = (_error: unknown, failure: unknown) =>
    openModal({name: 'Uh oh!', component: <AccountErrorModal failure={failure} />})

  return (
    <TermsWebView
      htmlURL={VQL_TERMS_HTML_URL}
      pdfURL={VQL_TERMS_PDF_URL}
      acceptButtonProps={{
        label: 'I Agree, Next',
        request: {...request, unknownEnd: ACCOUNT_UNKNOWN},
        onDone: goToNextPage,
        onRefused: explain,
      }}
      onTermsAccept={accept}
    />
  )
}
