import Decimal from 'decimal.js'
import {device} from '@/platform/device'
import {apiClient} from '../http/client'
import {requireList} from '../http/shape'
import {path} from '../http/path'
import {mapById, type EntitySchema} from '../normalise'
import {sendOnce} from '../requests/sendOnce'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppDispatch, AppThunk} from '../types'
import {interacLoadRequestSchema, interacRecipientSchema, interacTemplateSchema} from './schemas'
import type {InteracLoadRequest, InteracLoadRequestTemplate, InteracRecipient, NewLoadRequest} from './types'

export const INTERAC_RECIPIENTS_ENDPOINT = '/interac/recipients'
export const INTERAC_LOAD_REQUESTS_ENDPOINT = '/interac/requests'
export const INTERAC_LOAD_REQUEST_TEMPLATES_ENDPOINT = '/interac/request-templates'

const asData = (schema: EntitySchema) => (answer: unknown) => ({
  payload: {data: mapById(answer, schema)},
})

const fetchList =
  <Listed extends object>(type: string, endpoint: string, schema: EntitySchema) =>
  (): AppThunk<Promise<Outcome<Listed[]>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type, errorOf: wholeFailure},
      async () => requireList<Listed>((await apiClient.get(endpoint)).data),
      asData(schema),
    )

export const getInteracRecipients = fetchList<InteracRecipient>(
  'INTERAC_RECIPIENTS/GET_INTERAC_RECIPIENTS',
  INTERAC_RECIPIENTS_ENDPOINT,
  interacRecipientSchema,
)
export const getInteracLoadRequests = fetchList<InteracLoadRequest>(
  'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS',
  INTERAC_LOAD_REQUESTS_ENDPOINT,
  interacLoadRequestSchema,
)
export const getInteracLoadRequestTemplates = fetchList<InteracLoadRequestTemplate>(
  'INTERAC_LOAD_REQUEST_TEMPLATES/GET_INTERAC_LOAD_REQUEST_TEMPLATES',
  INTERAC_LOAD_REQUEST_TEMPLATES_ENDPOINT,
  interacTemplateSchema,
)

interface Change<Listed, Value> {
  subject: string
  terms: string
  /** Shows afterwards whether the change has happened, should its answer be lost. */
  list: () => AppThunk<Promise<Outcome<Listed[]>>>
  find: (listed: Listed[]) => {value: Value} | undefined
}

const changeOnce = <Listed, Value>(
  dispatch: AppDispatch,
  {subject, terms, list, find}: Change<Listed, Value>,
  send: () => Promise<Value>,
) => {
  const look = async () => {
    const outcome = await dispatch(list())
    if (!outcome.ok) throw outcome.failure
    return find(outcome.value)
  }
  return sendOnce({subject, terms, watch: () => look}, send)
}

const found = <Value>(value?: Value) => (value === undefined ? undefined : {value})

export const createInteracRecipient =
  (recipient: Omit<InteracRecipient, 'recipientId'>): AppThunk<Promise<Outcome<InteracRecipient>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT'},
      () =>
        changeOnce(
          dispatch,
          {
            subject: 'recipient',
            terms: JSON.stringify(recipient),
            list: getInteracRecipients,
            find: (listed) => found(listed.find(({name}) => name === recipient.name)),
          },
          async () => (await apiClient.post<InteracRecipient>(INTERAC_RECIPIENTS_ENDPOINT, recipient)).data,
        ),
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
  async (dispatch, getState) => {
    const known = getState().interacLoadRequests
    const {recipientId, amount} = request
    const isNew = (listed: InteracLoadRequest) =>
      !(listed.requestId in known) &&
      listed.recipientId === recipientId &&
      new Decimal(listed.requestAmount).eq(amount)

    const outcome = await track(
      dispatch,
      {type: 'INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST', errorOf: wholeFailure},
      async () => {
        const from = {
          deviceId: await device.getId(),
          deviceModel: device.model,
          deviceVersion: device.osVersion,
        }
        return changeOnce(
          dispatch,
          {
            subject: 'money request',
            terms: `${recipientId} ${amount}`,
            list: getInteracLoadRequests,
            find: (listed) => found(listed.find(isNew)),
          },
          async () => {
            const body = {...request, ...from}
            return (await apiClient.post<InteracLoadRequest>(INTERAC_LOAD_REQUESTS_ENDPOINT, body)).data
          },
        )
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
      () =>
        changeOnce(
          dispatch,
          {
            subject: requestId,
            terms: 'cancel',
            list: getInteracLoadRequests,
            find: (listed) =>
              listed.some((each) => each.requestId === requestId && each.interacRequestStatus !== 'CANCELLED')
                ? undefined
                : {value: undefined},
          },
          async () => void (await apiClient.delete(path`/interac/requests/${requestId}`)),
        ),
      () => ({payload: {requestId}}),
    )

export const deleteInteracLoadRequestTemplate =
  ({templateId}: {templateId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track<void>(
      dispatch,
      {type: 'INTERAC_LOAD_REQUEST_TEMPLATES/DELETE_INTERAC_LOAD_REQUEST_TEMPLATE', errorOf: wholeFailure},
      () =>
        changeOnce(
          dispatch,
          {
            subject: templateId,
            terms: 'forget',
            list: getInteracLoadRequestTemplates,
            find: (listed) =>
              listed.some((each) => each.templateId === templateId) ? undefined : {value: undefined},
          },
          async () => void (await apiClient.delete(path`/interac/request-templates/${templateId}`)),
        ),
      () => ({payload: {templateId}}),
    )
