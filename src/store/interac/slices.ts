import {handleActions, merged, withoutKey} from '../handleActions'
import type {InteracLoadRequest, InteracLoadRequestTemplate, InteracRecipient} from './types'

/** A map that fetches and creations add to, and deletions take one record from. */
const recordsOf = <Value>(adding: string[], deleting: string, idKey: string) =>
  handleActions<Record<string, Value>>(
    {},
    {
      ...Object.fromEntries(
        adding.map((type) => [
          `${type}_SUCCESS`,
          (state: Record<string, Value>, {payload}: {payload: {data: Record<string, Value>}}) =>
            merged(state, payload.data),
        ]),
      ),
      [`${deleting}_SUCCESS`]: (state, {payload}) => withoutKey(state, payload[idKey]),
    },
  )

export const interacRecipients = recordsOf<InteracRecipient>(
  ['INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT', 'INTERAC_RECIPIENTS/GET_INTERAC_RECIPIENTS'],
  'INTERAC_RECIPIENTS/DELETE_INTERAC_RECIPIENT',
  'recipientId',
)

export const interacLoadRequests = recordsOf<InteracLoadRequest>(
  ['INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST', 'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS'],
  'INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST',
  'requestId',
)

export const interacLoadRequestTemplates = recordsOf<InteracLoadRequestTemplate>(
  ['INTERAC_LOAD_REQUEST_TEMPLATES/GET_INTERAC_LOAD_REQUEST_TEMPLATES'],
  'INTERAC_LOAD_REQUEST_TEMPLATES/DELETE_INTERAC_LOAD_REQUEST_TEMPLATE',
  'templateId',
)
