/*
 * Reads recipients, money requests and templates from the state, along with the progress and
 * errors of the calls about them. Progress comes from requestState, which is given the types of
 * the calls to watch, so a selector covers just the calls it names. Pending requests are picked
 * through interacStatusMap, where an unknown status counts as not pending.
 */
import {createSelector} from 'reselect'
import {compareTexts} from '../members/order'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import {interacStatusMap} from './interacStatus'
import type {InteracLoadRequest, InteracLoadRequestTemplate, InteracRecipient} from './types'

// money requests
export const interacLoadRequestsState = (state: RootState) => state.interacLoadRequests
/**
 * Gives undefined for an id that isn't in the state, so callers have to allow for a request that
 * hasn't been loaded.
 */
export const selectInteracLoadRequestById = (
  state: RootState,
  requestId: string,
): InteracLoadRequest | undefined => state.interacLoadRequests[requestId]
/**
 * Covers creating and cancelling as well as fetching; the selectors below narrow this down to one
 * call.
 */
export const {isLoading: selectInteracLoadRequestsLoading, errors: selectInteracLoadRequestsErrored} =
  requestState(
    'INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST',
    'INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST',
    'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS',
  )
export const selectGetInteracLoadRequestsLoading = requestState(
  'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS',
).isLoading
export const selectCreateInteracLoadRequestErrorAction = requestState(
  'INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST',
).error
export const {isLoading: selectInteracCancelRequestLoading, errors: selectInteracCancelRequestErrored} =
  requestState('INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST')

/** Those that may still bring money, the newest first. */
export const selectPendingInteracLoadRequests = createSelector(interacLoadRequestsState, (requests) =>
  Object.values(requests)
    .sort((a, b) => compareTexts(b.requestedAt, a.requestedAt))
    .filter(({interacRequestStatus}) => interacStatusMap[interacRequestStatus]?.isPending),
)

// saved requests
export const interacLoadRequestTemplatesState = (state: RootState) => state.interacLoadRequestTemplates
export const selectInteracLoadRequestTemplateById = (
  state: RootState,
  templateId: string,
): InteracLoadRequestTemplate | undefined => state.interacLoadRequestTemplates[templateId]
/**
 * No creation is named here, as a template comes about through a money request sent with
 * saveTemplate and arrives with the fetched list.
 */
export const {
  isLoading: selectInteracLoadRequestTemplatesLoading,
  errors: selectInteracLoadRequestTemplatesErrored,
} = requestState(
  'INTERAC_LOAD_REQUEST_TEMPLATES/DELETE_INTERAC_LOAD_REQUEST_TEMPLATE',
  'INTERAC_LOAD_REQUEST_TEMPLATES/GET_INTERAC_LOAD_REQUEST_TEMPLATES',
)

// recipients
export const interacRecipientsState = (state: RootState) => state.interacRecipients
/**
 * The default lets a caller ask before it has an id.
 */
export const selectInteracRecipientById = (
  state: RootState,
  recipientId = '',
): InteracRecipient | undefined => state.interacRecipients[recipientId]
export const {isLoading: selectInteracRecipientsLoading, errors: selectInteracRecipientsErrored} =
  requestState(
    'INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT',
    'INTERAC_RECIPIENTS/DELETE_INTERAC_RECIPIENT',
    'INTERAC_RECIPIENTS/GET_INTERAC_RECIPIENTS',
  )
export const selectCreateInteracRecipientErrored = requestState(
  'INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT',
).errors

/** The address or number at which Interac reaches somebody. */
export const selectInteractRecipientContactInfo = (state: RootState, recipientId = '') => {
  // The choice follows notificationType and not which field is filled: somebody with both an email
  // and a number, set to 'SMS', gives the number. Without a recipient the result is undefined.
  const recipient = selectInteracRecipientById(state, recipientId)
  return recipient?.notificationType === 'EMAIL' ? recipient.email : recipient?.mobilePhoneNumber
}

/**
 * Also true while something is being created or deleted, since the three selectors cover those
 * calls too.
 */
export const selectInteracLoading = (state: RootState) =>
  selectInteracLoadRequestsLoading(state) ||
  selectInteracRecipientsLoading(state) ||
  selectInteracLoadRequestTemplatesLoading(state)
