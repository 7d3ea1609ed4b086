/*
 * Gives access to the values that the device remembers.
 */
import type {RootState} from '../types'

export const pluckStorageData = (state: RootState) => state.storage.data
