/*
 * Gives components the remembered values together with functions that dispatch changes to them.
 */
import {useAppDispatch, useAppSelector} from '../hooks'
import {deleteStorageItem, setStorageItem} from './actions'
import {pluckStorageData} from './selectors'
import {StorageType, type StorageData} from './types'

/** The device's flags, and the ways to change them. */
export const useStorage = () => {
  const dispatch = useAppDispatch()
  // Selects the whole object, so a change to one key renders every component that uses this hook
  // again.
  const storage = useAppSelector(pluckStorageData)
  return {
    storage,
    setValue: <Key extends StorageType>(item: {key: Key; value: StorageData[Key]}) =>
      dispatch(setStorageItem(item)),
    deleteValue: (item: {key: StorageType}) => dispatch(deleteStorageItem(item)),
    StorageType,
  }
}
