/*
 * Joins the invitation error texts to the general error modal, passing the failure along
 * unchanged.
 */
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {getErrorModalProps} from './getErrorModalProps'

/** Tells why an invitation has failed. */
export const useInvitationErrorModal = () => {
  const openError = useErrorModal()
  return (error: unknown, failure: unknown) => openError(getErrorModalProps(error), failure)
}
