/*
 * Shows the app's terms of use and, on acceptance, records that in the shared data before turning
 * the page.
 */
import {APP_TERMS_HTML_URL, APP_TERMS_PDF_URL} from '@/core/config/documents'
import {TermsWebView} from '@/screens/terms/TermsWebView'
import type {AcceptStepProps} from './acceptInviteFormData'
import {useConfirmLeaving} from './useConfirmLeaving'

export const ZuntoTermsOfUseCard = ({isPageShowing, addToFormData, goToNextPage}: AcceptStepProps) => {
  useConfirmLeaving(isPageShowing)

  const accept = () => {
    // Only a mark is kept here; the request that makes the account is sent from the VQL terms step
    // and carries it along.
    addToFormData({acceptedAppTermsAndConditions: true})
    goToNextPage()
  }

  return (
    <TermsWebView
      htmlURL={APP_TERMS_HTML_URL}
      pdfURL={APP_TERMS_PDF_URL}
      disableAcceptUntilScroll={false}
      acceptButtonProps={{label: 'I Agree, Next'}}
      onTermsAccept={accept}
    />
  )
}
