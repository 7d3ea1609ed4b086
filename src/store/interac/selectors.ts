import {createSelector} from 'reselect'
import {compareTexts} from '../members/order'
import {
  selectErroredSelectorByActionType,
  selectErroredSelectorByActionTypes,
  selectLoadingSelectorByActionTypes,
} from '../requests/selectors'
import type {RootState} from '../types'
import {interacStatusMap} from './interacStatus'
import {
  INTERAC_LOAD_REQUEST_TEMPLATES_LOADING_TYPES,
  INTERAC_LOAD_REQUESTS_ERRORED_TYPES,
  INTERAC_LOAD_REQUESTS_LOADING_TYPES,
  INTERAC_LOAD_REQUESTS_TEMPLATES_ERRORED_TYPES,
  INTERAC_RECIPIENTS_ERRORED_TYPES,
  INTERAC_RECIPIENTS_LOADING_TYPES,
} from './requestTypes'
import type {InteracLoadRequest, InteracLoadRequestTemplate, InteracRecipient} from './types'

const isLoading = (types: readonly string[]) => (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, types)
const errored = (types: readonly string[]) => (state: RootState) =>
  selectErroredSelectorByActionTypes(state, types)

// money requests
export const interacLoadRequestsState = (state: RootState) => state.interacLoadRequests
export const selectInteracLoadRequestById = (
  state: RootState,
  requestId: string,
): InteracLoadRequest | undefined => state.interacLoadRequests[requestId]
export const selectInteracLoadRequestsLoading = isLoading(INTERAC_LOAD_REQUESTS_LOADING_TYPES)
export const selectInteracLoadRequestsErrored = errored(INTERAC_LOAD_REQUESTS_ERRORED_TYPES)
export const selectGetInteracLoadRequestsLoading = isLoading([
  'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS_START',
])
export const selectCreateInteracLoadRequestErrorAction = (state: RootState) =>
  selectErroredSelectorByActionType(state, 'INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST_ERROR')
export const selectInteracCancelRequestLoading = isLoading([
  'INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST_START',
])
export const selectInteracCancelRequestErrored = errored([
  'INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST_ERROR',
])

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
export const selectInteracLoadRequestTemplatesLoading = isLoading(
  INTERAC_LOAD_REQUEST_TEMPLATES_LOADING_TYPES,
)
export const selectInteracLoadRequestTemplatesErrored = errored(INTERAC_LOAD_REQUESTS_TEMPLATES_ERRORED_TYPES)

// recipients
export const interacRecipientsState = (state: RootState) => state.interacRecipients
export const selectInteracRecipientById = (
  state: RootState,
  recipientId = '',
): InteracRecipient | undefined => state.interacRecipients[recipientId]
export const selectInteracRecipientsLoading = isLoading(INTERAC_RECIPIENTS_LOADING_TYPES)
export const selectInteracRecipientsErrored = errored(INTERAC_RECIPIENTS_ERRORED_TYPES)
export const selectCreateInteracRecipientErrored = errored([
  'INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT_ERROR',
])

/** The address or number at which Interac reaches somebody. */
export const selectInteractRecipientContactInfo = (state: RootState, recipientId = '') => {
  const recipient = selectInteracRecipientById(state, recipientId)
  return recipient?.notificationType === 'EMAIL' ? recipient.email : recipient?.mobilePhoneNumber
}

export const selectInteracLoading = (state: RootState) =>
  selectInteracLoadRequestsLoading(state) ||
  selectInteracRecipientsLoading(state) ||
  selectInteracLoadRequestTemplatesLoading(state)
