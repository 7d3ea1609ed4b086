/*
 * Runs a callback with the card details, from the store if they have a cardId, otherwise fetched.
 * A failed fetch is thrown to the caller.
 */
import {getCardDetails} from '@/store/cards/actions'
import {getCurrentUserCard, getCurrentUserCardDetails} from '@/store/cards/selectors'
import {clearCardDetails} from '@/store/cards/setters'
import type {CardDetails} from '@/store/cards/types'
import type {AppThunk} from '@/store/types'

/** Lends the child's card details. Those that were fetched for it are gone again afterwards. */
export const withCardDetails =
  <Value>(lend: (details: CardDetails) => Promise<Value>): AppThunk<Promise<Value>> =>
  async (dispatch, getState) => {
    const known = getCurrentUserCardDetails(getState())
    if (known?.cardId) return lend(known)
    // Read before the fetch, so the clearing concerns the card that was current at the start.
    const accountId = getCurrentUserCard(getState())?.accountId
    const fetched = await dispatch(getCardDetails())
    if (!fetched.ok) throw fetched.failure
    try {
      // Without await, the details would be cleared while still in use.
      return await lend(fetched.value)
    } finally {
      if (accountId) dispatch(clearCardDetails(accountId))
    }
  }
