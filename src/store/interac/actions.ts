import {device} from '@/platform/device'
import {apiClient} from '../http/client'
import {requireList} from '../http/shape'
import {path} from '../http/path'
import {normalise, type EntitySchema} from '../normalise'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import {interacLoadRequestSchema, interacRecipientSchema, interacTemplateSchema} from './schemas'
import type {InteracLoadRequest, InteracRecipient, NewLoadRequest} from './types'

export const INTERAC_RECIPIENTS_ENDPOINT = '/interac/recipients'
export const INTERAC_LOAD_REQUESTS_ENDPOINT = '/interac/requests'
export const INTERAC_LOAD_REQUEST_TEMPLATES_ENDPOINT = '/interac/request-templates'

const asData = (schema: EntitySchema) => (answer: unknown) => ({
  payload: {data: normalise(answer, schema).entities[schema.name] ?? {}},
})

const fetchList =
  (type: string, endpoint: string, schema: EntitySchema) =>
  (): AppThunk<Promise<Outcome<unknown>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type, errorOf: wholeFailure},
      async () => requireList((await apiClient.get(endpoint)).data),
      asData(schema),
    )

export const getInteracRecipients = fetchList(
  'INTERAC_RECIPIENTS/GET_INTERAC_RECIPIENTS',
  INTERAC_RECIPIENTS_ENDPOINT,
  interacRecipientSchema,
)
export const getInteracLoadRequests = fetchList(
  'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS',
  INTERAC_LOAD_REQUESTS_ENDPOINT,
  interacLoadRequestSchema,
)
export const getInteracLoadRequestTemplates = fetchList(
  'INTERAC_LOAD_REQUEST_TEMPLATES/GET_INTERAC_LOAD_REQUEST_TEMPLATES',
  INTERAC_LOAD_REQUEST_TEMPLATES_ENDPOINT,
  interacTemplateSchema,
)

export const createInteracRecipient =
  (recipient: Omit<InteracRecipient, 'recipientId'>): AppThunk<Promise<Outcome<InteracRecipient>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT'},
      async () => (await apiClient.post<InteracRecipient>(INTERAC_RECIPIENTS_ENDPOINT, recipient)).data,
      asData(interacRecipientSchema),
    )

export const deleteInteracRecipient =
  ({recipientId}: {recipientId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track<void>(
      dispatch,
      {type: 'INTERAC_RECIPIENTS/DELETE_INTERAC_RECIPIENT', errorOf: wholeFailure},
      async () => void (await apiClient.delete(path`/interac/recipients/${recipientId}`)),
      () => ({payload: {recipientId}}),
    )

/** Asks somebody for money. A saved request is among the templates when this has ended. */
export const createInteracLoadRequest =
  (request: NewLoadRequest): AppThunk<Promise<Outcome<InteracLoadRequest>>> =>
  async (dispatch) => {
    const outcome = await track(
      dispatch,
      {type: 'INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST', errorOf: wholeFailure},
      async () => {
        const from = {
          deviceId: await device.getId(),
          deviceModel: device.model,
          deviceVersion: device.osVersion,
        }
        const body = {...request, ...from}
        return (await apiClient.post<InteracLoadRequest>(INTERAC_LOAD_REQUESTS_ENDPOINT, body)).data
      },
      asData(interacLoadRequestSchema),
    )
    if (outcome.ok && request.saveTemplate) await dispatch(getInteracLoadRequestTemplates())
    return outcome
  }

export const deleteInteracLoadRequest =
  ({requestId}: {requestId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track<void>(
      dispatch,
      {type: 'INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST'},
      async () => void (await apiClient.delete(path`/interac/requests/${requestId}`)),
      () => ({payload: {requestId}}),
    )

export const deleteInteracLoadRequestTemplate =
  ({templateId}: {templateId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track<void>(
      dispatch,
      {type: 'INTERAC_LOAD_REQUEST_TEMPLATES/DELETE_INTERAC_LOAD_REQUEST_TEMPLATE', errorOf: wholeFailure},
      async () => void (await apiClient.delete(path`/interac/request-templates/${templateId}`)),
      () => ({payload: {templateId}}),
    )
