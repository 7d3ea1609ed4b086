import {useAppSelector} from '@/store/hooks'
import {pluckStorageData} from '@/store/storage/selectors'
import type {StorageType} from '@/store/storage/types'

/** True until the introduction that the flag stands for has been opened. */
export const useIsFirstVisit = (flag: StorageType) =>
  !useAppSelector((state) => pluckStorageData(state)[flag])
