import {
  filterOutIneligibleAccounts,
  getVQLAccounts,
  orderAccountsByAccountType,
  validateVQLAccountUsedToLoadFunds,
  type VQLAccount,
} from '@/store/cards/fundingAccounts'
import {bodyOf} from '@/store/http/RequestFailure'
import type {Outcome} from '@/store/requests/serverAction'

/** The parent closed the bank's page: nothing to tell. */
export const SIGN_IN_CLOSED = 'SIGN_IN_CLOSED'

const refusal = (type: string) => ({ok: false, error: {type}, failure: undefined}) as const

/** From the bank's sign-in to the accounts there that hold money, credit cards first. */
export const connectVQLAccounts =
  (signIn: () => Promise<boolean>) => async (): Promise<Outcome<VQLAccount[]>> => {
    try {
      if (!(await signIn())) return refusal(SIGN_IN_CLOSED)
      const {redirectDeepLink} = await validateVQLAccountUsedToLoadFunds()
      if (!redirectDeepLink) return refusal('NOT_VALIDATED')
      const {accounts} = await getVQLAccounts()
      if (accounts.length === 0) return refusal('NO_ELIGIBLE_ACCOUNTS')
      return {ok: true, value: filterOutIneligibleAccounts(orderAccountsByAccountType(accounts))}
    } catch (failure) {
      return {ok: false, error: bodyOf(failure), failure}
    }
  }
