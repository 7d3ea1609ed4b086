import {createSelector} from 'reselect'
import {currentUserState} from '../members/selectors'
import {compareTexts} from '../members/order'
import type {RootState} from '../types'
import type {Address} from './types'

export const addressesState = (state: RootState) => state.addresses

const byLastChange = (a: Address, b: Address) =>
  compareTexts(b.updatedAt ?? '', a.updatedAt ?? '') || compareTexts(b.createdAt ?? '', a.createdAt ?? '')

/** The signed-in member's active address that was changed last. */
export const selectCurrentMailingAddress = createSelector(
  addressesState,
  (state: RootState) => currentUserState(state)?.addresses,
  (addresses, ids = []) =>
    ids
      .map((id) => addresses[id])
      .filter((address) => address?.active)
      .sort(byLastChange)[0] as Address | undefined,
)
