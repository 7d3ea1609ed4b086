import {useEffect, useState} from 'react'
import {keyValueStore} from '@/platform/keyValueStore'
import {removeStoredTokens} from '@/store/http/tokens'
import {pluckStorageData} from '@/store/storage/selectors'
import {hasReadStorage, store} from '@/store/store'
import {captureException} from '@/core/tracking/breadcrumbs'

export const HAS_USER_ONBOARDED_KEY = '@hasUserOnboarded:key'

/** Every sign-in leaves its member's id on the device, and removing the application takes it away. */
const hasAnyoneSignedIn = () => Boolean(pluckStorageData(store.getState()).userBiometricMemberId)

/** Anything that can't be read counts as a first launch. */
const readFirstLaunch = async () => {
  // The sign-in screen, which comes after it, shows what was read back when it mounts.
  await hasReadStorage
  try {
    const stored = await keyValueStore.get(HAS_USER_ONBOARDED_KEY)
    if (stored === null && !hasAnyoneSignedIn()) await removeStoredTokens()
    return Boolean(JSON.parse(stored ?? 'false'))
  } catch (error) {
    captureException(error)
    return false
  }
}

/** Whether the first launch has been passed: false until that was read. */
export const useFirstLaunch = () => {
  const [hasUserOnboarded, setHasUserOnboarded] = useState(false)
  const [isRead, setIsRead] = useState(false)

  useEffect(() => {
    const read = async () => {
      setHasUserOnboarded(await readFirstLaunch())
      setIsRead(true)
    }
    void read()
  }, [])

  return {hasUserOnboarded, setHasUserOnboarded, isRead}
}

export const storeFirstLaunch = () => {
  keyValueStore.set(HAS_USER_ONBOARDED_KEY, 'true').catch(captureException)
}
