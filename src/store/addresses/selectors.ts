/*
 * Picks the signed-in member's mailing address and exposes the state of the two address requests.
 * The member's list of ids decides which addresses are considered, not the whole map. The picked
 * address is computed anew only when the map, the list or a name changes, so screens otherwise get
 * the same object.
 */
import {createSelector} from 'reselect'
import {currentUserState} from '../members/selectors'
import {compareTexts} from '../members/order'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import type {Address} from './types'

export const addressesState = (state: RootState) => state.addresses

/** A time that isn't known yet counts as the newest. */
const newestFirst = (a = '\uffff', b = '\uffff') => compareTexts(b, a)

const byLastChange = (a: Address, b: Address) =>
  newestFirst(a.updatedAt, b.updatedAt) || newestFirst(a.createdAt, b.createdAt)

/** The signed-in member's active address that was changed last, with the member's name. */
export const selectCurrentUsersMailingAddress = createSelector(
  addressesState,
  (state: RootState) => currentUserState(state)?.addresses,
  (state: RootState) => currentUserState(state)?.firstName,
  (state: RootState) => currentUserState(state)?.lastName,
  (addresses, ids = [], firstName, lastName) => {
    // An id whose address isn't loaded gives undefined and drops out along with the inactive ones.
    // Of three addresses changed in January, in February and at no known time, the last comes
    // first, then February's.
    const [latest] = ids
      .map((id) => addresses[id])
      .filter((address) => address?.active)
      .sort(byLastChange)
    return latest && {...latest, firstName, lastName}
  },
)

/**
 * Given both names, so it concerns either request; the two groups below follow one each.
 */
export const {isLoading: selectAddressIsLoading, errors: selectAddressErrors} = requestState(
  'ADDRESSES/UPDATE_ADDRESS',
  'ADDRESSES/CONFIRM_ADDRESS',
)
export const {
  isLoading: selectUpdateAddressLoading,
  errors: selectUpdateAddressError,
  hasFailed: selectHasUpdateAddressErrors,
} = requestState('ADDRESSES/UPDATE_ADDRESS')
export const {
  isLoading: selectConfirmAddressLoading,
  errors: selectConfirmAddressError,
  hasFailed: selectHasConfirmAddressErrors,
} = requestState('ADDRESSES/CONFIRM_ADDRESS')
