import type {StorageData, StorageType} from './types'

export const setStorageItem = <Key extends StorageType>(payload: {key: Key; value: StorageData[Key]}) =>
  ({type: 'STORAGE/SET_ITEM', payload}) as const

export const deleteStorageItem = (payload: {key: StorageType}) =>
  ({type: 'STORAGE/DELETE_ITEM', payload}) as const

/** Another member has signed in: the enrolment was the last one's. */
export const resetBioAuth = () => ({type: 'STORAGE/RESET_BIO_AUTH'}) as const
