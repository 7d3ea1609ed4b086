/*
 * Keeps the plastic cards by their id and takes in what the card actions bring. Answers that hold
 * whole cards are merged into the map, while a refused activation and a changed status bring a few
 * fields, which go onto a card that is already there.
 */
import {handleActions, merged, patched} from '../handleActions'
import type {CardActivationError, PhysicalCard, PhysicalCardsMap} from './types'

/**
 * An unknown id gives the same state back; patching it would leave an entry with neither
 * `memberId` nor the other required fields.
 */
const patchKnown = (state: PhysicalCardsMap, id: string, change: Partial<PhysicalCard>) =>
  id in state ? patched(state, id, change) : state

/** The children's plastic cards. */
export const physicalCards = handleActions<PhysicalCardsMap>(
  {},
  {
    'PHYSICAL_CARDS/SET_PHYSICAL_CARDS': (state, {payload}) => merged(state, payload),
    'PHYSICAL_CARDS/REQUEST_NEW_PHYSICAL_CARD_SUCCESS': (state, {payload}) => merged(state, payload),
    'PHYSICAL_CARDS/REPORT_LOST_OR_STOLEN_MISSING_DATE_SUCCESS': (state, {payload}) => merged(state, payload),
    'PHYSICAL_CARDS/ACTIVATE_CARD_SUCCESS': (state, {payload}) => merged(state, payload.physicalCard),
    'PHYSICAL_CARDS/ORDER_PHYSICAL_CARD_SUCCESS': (state, {payload}) => merged(state, payload.physicalCard),
    'CARDS/REPORT_UNAUTHORIZED_TRANSACTIONS_SUCCESS': (state, {payload}) =>
      merged(state, payload.physicalCards),
    'PHYSICAL_CARDS/ACTIVATE_CARD_ERROR': (state, {error}) => {
      // `Object` turns undefined or null into an empty object, so reading `meta` doesn't throw.
      const {meta} = Object(error) as Partial<CardActivationError>
      return meta
        ? patchKnown(state, meta.physicalCardId, {activationAttempts: meta.activationAttempts})
        : state
    },
    'PHYSICAL_CARDS/UPDATE_CARD_STATUS_SUCCESS': (state, {payload: {physicalCardId, accountStatus}}) =>
      patchKnown(state, physicalCardId, {
        physicalCardStatus: accountStatus,
        // The back end drops the reports with the lock.
        ...(accountStatus === 'ACTIVE' && {physicalCardReplacements: []}),
      }),
  },
)
