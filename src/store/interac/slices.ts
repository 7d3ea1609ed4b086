/*
 * Keeps recipients, money requests and templates in three records keyed by id. Only the success
 * actions of the calls change them: creations and lists are merged in, and a deletion takes out
 * the id in its payload.
 */
import {handleActions, merged, withoutKey} from '../handleActions'
import type {InteracLoadRequest, InteracLoadRequestTemplate, InteracRecipient} from './types'

/**
 * Fits a creation and a list alike, as both bring a map by id, with one entry or many.
 */
const add = <Item>(state: Record<string, Item>, {payload}: {payload: {data: Record<string, Item>}}) =>
  merged(state, payload.data)

export const interacRecipients = handleActions<Record<string, InteracRecipient>>(
  {},
  {
    'INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT_SUCCESS': add,
    'INTERAC_RECIPIENTS/GET_INTERAC_RECIPIENTS_SUCCESS': add,
    'INTERAC_RECIPIENTS/DELETE_INTERAC_RECIPIENT_SUCCESS': (state, {payload}) =>
      withoutKey(state, payload.recipientId),
  },
)

export const interacLoadRequests = handleActions<Record<string, InteracLoadRequest>>(
  {},
  {
    'INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST_SUCCESS': add,
    'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS_SUCCESS': add,
    'INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST_SUCCESS': (state, {payload}) =>
      withoutKey(state, payload.requestId),
  },
)

/**
 * Has no case for a creation: a newly saved template comes in with the list that
 * createInteracLoadRequest fetches afterwards.
 */
export const interacLoadRequestTemplates = handleActions<Record<string, InteracLoadRequestTemplate>>(
  {},
  {
    'INTERAC_LOAD_REQUEST_TEMPLATES/GET_INTERAC_LOAD_REQUEST_TEMPLATES_SUCCESS': add,
    'INTERAC_LOAD_REQUEST_TEMPLATES/DELETE_INTERAC_LOAD_REQUEST_TEMPLATE_SUCCESS': (state, {payload}) =>
      withoutKey(state, payload.templateId),
  },
)
