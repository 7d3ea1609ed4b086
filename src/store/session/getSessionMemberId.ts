import {getBearer} from '../http/tokens'
import {getCurrentUserMemberId} from '../members/selectors'
import {pluckStorageData} from '../storage/selectors'
import type {RootState} from '../types'

/** While a sign-in still runs, only what it has stored with the tokens tells whose it is. */
export const getSessionMemberId = (state: RootState) =>
  getCurrentUserMemberId(state) || (getBearer() && pluckStorageData(state).userBiometricMemberId)
