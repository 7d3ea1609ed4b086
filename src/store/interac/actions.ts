/*
 * Turns calls about Interac recipients, money requests and saved requests into tracked thunks.
 * Work goes through track together with a function that makes the payload: a map of items by id
 * for lists and creations, the bare id for deletions. A change that must not happen twice is
 * passed to changeOnce, mostly by way of changeInList, which can fetch the list afresh to see
 * whether the change is there. Deleting a recipient is the exception and is sent directly.
 */
import Decimal from 'decimal.js'
import {readSum} from '@/core/format/money'
import {device} from '@/platform/device'
import type {CallName, Calls} from '../actionTypes'
import {requireOwnCard} from '../cards/actions'
import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {requireList, requireRecord} from '../http/shape'
import {memberSchema} from '../members/schema'
import {getCurrentUserMemberId} from '../members/selectors'
import {type EntitySchema, mapById} from '../normalise'
import {changeOnce, nobodyToAsk, type Customer} from '../orders/changeOnce'
import {readEntries, showsInList} from '../orders/showsInList'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import {markStale, type Part} from '../requests/stale'
import type {AppDispatch, AppThunk} from '../types'
import {interacLoadRequestsState} from './selectors'
import type {InteracLoadRequest, InteracLoadRequestTemplate, InteracRecipient, NewLoadRequest} from './types'

const interacRecipientSchema: EntitySchema = {name: 'interacRecipients', idKey: 'recipientId'}

const nested = {createdByUser: memberSchema, recipient: interacRecipientSchema}

const interacLoadRequestSchema: EntitySchema = {
  name: 'interacLoadRequests',
  idKey: 'requestId',
  nested,
}
const interacTemplateSchema: EntitySchema = {
  name: 'interacLoadRequestTemplates',
  idKey: 'templateId',
  nested,
}

export const INTERAC_RECIPIENTS_ENDPOINT = '/interac/recipients'
export const INTERAC_LOAD_REQUESTS_ENDPOINT = '/interac/requests'
export const INTERAC_LOAD_REQUEST_TEMPLATES_ENDPOINT = '/interac/request-templates'

/**
 * Serves a single created item and a fetched list alike, since mapById is given either. The slices
 * read the map from payload.data.
 */
const asData =
  <Item>(schema: EntitySchema) =>
  (answer: Item | Item[]) => ({payload: {data: mapById<Item>(answer, schema)}})

const withRecipients = asData<InteracRecipient>(interacRecipientSchema)
const withLoadRequests = asData<InteracLoadRequest>(interacLoadRequestSchema)
const withTemplates = asData<InteracLoadRequestTemplate>(interacTemplateSchema)

/**
 * Set up once for each kind of list, then called without arguments like any other thunk creator.
 * An answer that isn't a list of records throws inside the work, so the work yields nothing to
 * store.
 */
const fetchList =
  <Name extends CallName, Item extends object>(
    type: Name,
    endpoint: string,
    success: (listed: Item[]) => Calls[Name],
  ) =>
  (): AppThunk<Promise<Outcome<Item[]>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type, errorOf: wholeFailure},
      async () => requireList<Item>((await apiClient.get(endpoint)).data),
      success,
    )

export const getInteracRecipients = fetchList(
  'INTERAC_RECIPIENTS/GET_INTERAC_RECIPIENTS',
  INTERAC_RECIPIENTS_ENDPOINT,
  withRecipients,
)
const fetchLoadRequests = fetchList(
  'INTERAC_LOAD_REQUESTS/GET_INTERAC_LOAD_REQUESTS',
  INTERAC_LOAD_REQUESTS_ENDPOINT,
  withLoadRequests,
)
export const getInteracLoadRequestTemplates = fetchList(
  'INTERAC_LOAD_REQUEST_TEMPLATES/GET_INTERAC_LOAD_REQUEST_TEMPLATES',
  INTERAC_LOAD_REQUEST_TEMPLATES_ENDPOINT,
  withTemplates,
)

/** The money of a request that turns out to be paid is in the wallet by then, which a sign-in reads itself. */
export const getInteracLoadRequests =
  (): AppThunk<Promise<Outcome<InteracLoadRequest[]>>> => async (dispatch, getState) => {
    // Has to be taken before the fetch, whose success action adds the fetched requests to this
    // state. Read afterwards, it would no longer tell the earlier statuses.
    const before = interacLoadRequestsState(getState())
    const outcome = await dispatch(fetchLoadRequests())
    const taken = Object.values(interacLoadRequestsState(getState()))
    // A request that went from 'AVAILABLE' to 'DEPOSIT_COMPLETE' counts, and so does a paid one
    // that wasn't known before, as its earlier status is undefined. On the next fetch both sides
    // are equal and it doesn't count again.
    const isNewlyPaid = ({requestId, interacRequestStatus}: InteracLoadRequest) =>
      interacRequestStatus === 'DEPOSIT_COMPLETE' &&
      before[requestId]?.interacRequestStatus !== interacRequestStatus
    // Looks through the whole state and not just the answer, which does no harm: a request the
    // fetch left alone has the status it had before.
    if (taken.some(isNewlyPaid) && getCurrentUserMemberId(getState())) markStale('family', 'money')
    return outcome
  }

/**
 * What changeInList needs to know about a change besides how to send it.
 */
interface ListChange<Listed, Value> {
  name: string
  /** Shows afterwards whether the change has happened, should its answer be lost. */
  list: () => AppThunk<Promise<Outcome<Listed[]>>>
  /**
   * The value is wrapped so that a change without a value, such as a deletion, can still be
   * reported as done. Bare undefined means that the list doesn't show the change.
   */
  find: (listed: Listed[]) => {value: Value} | undefined
  parts?: Part[]
  customer?: Customer
}

/**
 * Hands changeOnce a look made of list and find; the other fields pass through as they are.
 */
const changeInList = <Listed, Value>(
  dispatch: AppDispatch,
  {list, find, ...change}: ListChange<Listed, Value>,
  send: () => Promise<Value>,
) => {
  const look = async () => {
    const outcome = await dispatch(list())
    // A list that didn't come says nothing about the change. Returning undefined here would
    // wrongly report that the change isn't there.
    if (!outcome.ok) throw outcome.failure
    return find(outcome.value)
  }
  return dispatch(changeOnce({...change, look}, send))
}

/**
 * A missing field equals an empty one, so a recipient without a nickName matches one whose
 * nickName is ''. Otherwise the texts must be identical, capitals included.
 */
const isSameRecipient = (one: InteracRecipient, other: Omit<InteracRecipient, 'recipientId'>) =>
  (['name', 'nickName', 'email', 'mobilePhoneNumber', 'notificationType'] as const).every(
    (field) => (one[field] || '') === (other[field] || ''),
  )

/**
 * Wraps the result of a search in the form that look and tell return, and leaves undefined bare
 * for nothing found.
 */
const found = <Value>(value?: Value) => (value === undefined ? undefined : {value})

export const createInteracRecipient =
  (recipient: Omit<InteracRecipient, 'recipientId'>): AppThunk<Promise<Outcome<InteracRecipient>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'INTERAC_RECIPIENTS/CREATE_INTERAC_RECIPIENT'},
      () =>
        changeInList(
          dispatch,
          {
            name: `recipient ${recipient.name}`,
            list: getInteracRecipients,
            // The id is the server's to give, so the new recipient can be recognised only by the
            // fields that were sent.
            find: (listed) => found(listed.find((each) => isSameRecipient(each, recipient))),
            customer: nobodyToAsk,
          },
          async () => {
            const {data} = await apiClient.post(INTERAC_RECIPIENTS_ENDPOINT, recipient)
            // The id is the key under which the recipient is stored, so an answer without it is
            // refused.
            return requireRecord<InteracRecipient>(data, 'recipientId')
          },
        ),
      withRecipients,
    )

export const deleteInteracRecipient =
  ({recipientId}: {recipientId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'INTERAC_RECIPIENTS/DELETE_INTERAC_RECIPIENT', errorOf: wholeFailure},
      async () => void (await apiClient.delete(path`/interac/recipients/${recipientId}`)),
      () => ({payload: {recipientId}}),
    )

/** Asks somebody for money. A saved request is among the templates when this has ended. */
export const createInteracLoadRequest =
  (request: NewLoadRequest, customer: Customer): AppThunk<Promise<Outcome<InteracLoadRequest>>> =>
  async (dispatch) => {
    const {recipientId} = request
    // The amount has to be one that decimal.js can read, as its constructor throws on anything
    // else.
    const amount = new Decimal(request.amount)
    // Amounts are compared as numbers, so a request for '25.00' matches one for 25. A cancelled
    // request doesn't count as the one being made, nor does one whose sum can't be read.
    const isSuch = (each: InteracLoadRequest) =>
      each.recipientId === recipientId &&
      each.interacRequestStatus !== 'CANCELLED' &&
      !!readSum(each.requestAmount)?.eq(amount)
    // The name is the same however the amount was written: toFixed without an argument gives plain
    // notation without trailing zeros, so both '25.00' and 25 end in "25".
    const order = {
      name: `request ${recipientId} ${amount.toFixed()}`,
      parts: ['requests'] satisfies Part[],
      customer,
      ...showsInList({
        read: async () =>
          (await readEntries<InteracLoadRequest>(INTERAC_LOAD_REQUESTS_ENDPOINT)).filter(isSuch),
        idOf: ({requestId}) => requestId,
        // Takes the first of the entries it is given; with none, found returns undefined.
        tell: ([newest]) => found(newest),
      }),
    }

    const outcome = await track(
      dispatch,
      {type: 'INTERAC_LOAD_REQUESTS/CREATE_INTERAC_LOAD_REQUEST', errorOf: wholeFailure},
      async () => {
        // Comes before the request is sent, so that a rejection here keeps it from going out.
        await dispatch(requireOwnCard())
        const from = {
          deviceId: await device.getId(),
          deviceModel: device.model,
          deviceVersion: device.osVersion,
        }
        const send = async () => {
          const {data} = await apiClient.post(INTERAC_LOAD_REQUESTS_ENDPOINT, {...request, ...from})
          return requireRecord<InteracLoadRequest>(data, 'requestId')
        }
        return dispatch(changeOnce(order, send))
      },
      withLoadRequests,
    )
    // A saved request gets its template on the server, so the list is fetched to show it. The
    // outcome of that fetch isn't looked at: the money request has succeeded either way.
    if (outcome.ok && request.saveTemplate) await dispatch(getInteracLoadRequestTemplates())
    return outcome
  }

export const deleteInteracLoadRequest =
  ({requestId}: {requestId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'INTERAC_LOAD_REQUESTS/DELETE_INTERAC_LOAD_REQUEST'},
      () =>
        changeInList(
          dispatch,
          {
            name: `cancel ${requestId}`,
            list: getInteracLoadRequests,
            // Cancelled means either gone from the list or still listed as 'CANCELLED'. The
            // wrapped undefined reports success without a value, the bare one that the request
            // still stands.
            find: (listed) =>
              listed.some((each) => each.requestId === requestId && each.interacRequestStatus !== 'CANCELLED')
                ? undefined
                : {value: undefined},
            parts: ['requests'],
          },
          async () => void (await apiClient.delete(path`/interac/requests/${requestId}`)),
        ),
      () => ({payload: {requestId}}),
    )

export const deleteInteracLoadRequestTemplate =
  ({templateId}: {templateId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'INTERAC_LOAD_REQUEST_TEMPLATES/DELETE_INTERAC_LOAD_REQUEST_TEMPLATE', errorOf: wholeFailure},
      () =>
        changeInList(
          dispatch,
          {
            name: `forget ${templateId}`,
            list: getInteracLoadRequestTemplates,
            // Templates have no status, so absence from the fresh list is the only sign of
            // deletion; an empty list counts as done.
            find: (listed) =>
              listed.some((each) => each.templateId === templateId) ? undefined : {value: undefined},
          },
          async () => void (await apiClient.delete(path`/interac/request-templates/${templateId}`)),
        ),
      () => ({payload: {templateId}}),
    )
