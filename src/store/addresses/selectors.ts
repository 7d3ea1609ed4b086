import {createSelector} from 'reselect'
import {currentUserState} from '../members/selectors'
import {compareTexts} from '../members/order'
import {selectErroredSelectorByActionTypes, selectLoadingSelectorByActionTypes} from '../requests/selectors'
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
    const [latest] = ids
      .map((id) => addresses[id])
      .filter((address) => address?.active)
      .sort(byLastChange)
    return latest && {...latest, firstName, lastName}
  },
)

const UPDATE_START = ['ADDRESSES/UPDATE_ADDRESS_START']
const UPDATE_ERROR = ['ADDRESSES/UPDATE_ADDRESS_ERROR']
const CONFIRM_START = ['ADDRESSES/CONFIRM_ADDRESS_START']
const CONFIRM_ERROR = ['ADDRESSES/CONFIRM_ADDRESS_ERROR']
export const ADDRESS_REQUESTS_LOADING_TYPES = [...UPDATE_START, ...CONFIRM_START]
export const ADDRESS_REQUESTS_ERROR_TYPES = [...UPDATE_ERROR, ...CONFIRM_ERROR]

const isRunning = (types: readonly string[]) => (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, types)
const failures = (types: readonly string[]) => (state: RootState) =>
  selectErroredSelectorByActionTypes(state, types)

export const selectAddressIsLoading = isRunning(ADDRESS_REQUESTS_LOADING_TYPES)
export const selectAddressErrors = failures(ADDRESS_REQUESTS_ERROR_TYPES)
export const selectUpdateAddressLoading = isRunning(UPDATE_START)
export const selectConfirmAddressLoading = isRunning(CONFIRM_START)
export const selectUpdateAddressError = failures(UPDATE_ERROR)
export const selectConfirmAddressError = failures(CONFIRM_ERROR)
export const selectHasUpdateAddressErrors = (state: RootState) => selectUpdateAddressError(state).length > 0
export const selectHasConfirmAddressErrors = (state: RootState) => selectConfirmAddressError(state).length > 0
