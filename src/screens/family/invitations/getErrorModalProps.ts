/*
 * Turns a refused invitation into the content of an error modal. The refusal's type picks the
 * title, picture and button, its message becomes the body, and an unlisted type gets the general
 * error.
 */
import {images} from '@/design-system/assets/images'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import type {InviteRefusal} from '@/store/invitations/types'

const close = {label: 'Close'}
const {uhoh} = defaultErrorContent

const contents: Record<string, Omit<ErrorModalContent, 'body'> | undefined> = {
  INVITE_ALREADY_ACCEPTED: {...uhoh, title: 'Invitation Already Accepted', button: close},
  INVITE_CANCELLED: {...uhoh, title: 'Invitation Cancelled', button: close},
  AGE_RANGE: {imageSource: images.adultKyc, title: 'Age Limit', button: close},
  MAX_CHILDREN_REACHED: {imageSource: images.adultKyc, title: 'Maximum Invite Reached', button: close},
}

/** Why an invitation was refused: in the back end's own words where it gives a reason that we know. */
export const getErrorModalProps = (error?: unknown): ErrorModalContent => {
  // A null or undefined error is read as an empty object, so destructuring it cannot throw.
  const {type = '', message} = (error ?? {}) as Partial<InviteRefusal>
  // For example, AGE_RANGE gives the title "Age Limit" with the back end's message beneath it.
  const content = contents[type]
  return content ? {...content, body: message} : uhoh
}
