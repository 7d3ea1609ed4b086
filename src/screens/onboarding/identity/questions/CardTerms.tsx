/*
 * Shows the card's terms and, on acceptance, sends the parent's declaration with whichever onboard
 * action it is given. The button follows the state of that request; success leads to the next
 * page, and a refusal opens the general error modal over the terms, which can then be accepted
 * again.
 */
import {useBlockingRequest} from '@/components/useBlockingRequest'
import {VQL_TERMS_HTML_URL, VQL_TERMS_PDF_URL} from '@/core/config/documents'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {TermsWebView} from '@/screens/terms/TermsWebView'
import type {onboardParentIdv, onboardParentVQL} from '@/store/parent/actions'
import type {ParentOnboardingRequest} from '@/store/parent/types'
import {useServerAction} from '@/store/requests/useServerAction'

const CONFIRMATION =
  'I have read, understood and agree to Zunto Smart Card Terms & Conditions for me, and on behalf of my child(ren).'

interface CardTermsProps {
  onboard: typeof onboardParentVQL | typeof onboardParentIdv
  declaration: ParentOnboardingRequest
  goToNextPage: () => void
}

/** Whoever accepts the card's terms becomes a customer, once. */
export const CardTerms = ({onboard, declaration, goToNextPage}: CardTermsProps) => {
  const request = useServerAction(onboard)
  const {openModal} = useModalSlot()
  const button = useBlockingRequest(request, {
    onDone: goToNextPage,
    onRefused: () => openModal(uhOhModal),
  })
  // Someone who comes back after a success just moves on; running the action again would send the
  // same declaration twice.
  const accept = () => (request.status === 'succeeded' ? goToNextPage() : void request.run(declaration))

  return (
    <TermsWebView
      htmlURL={VQL_TERMS_HTML_URL}
      pdfURL={VQL_TERMS_PDF_URL}
      confirmationText={CONFIRMATION}
      acceptButtonProps={{label: 'Accept & Continue', ...button}}
      onTermsAccept={accept}
    />
  )
}
