/*
 * Compares the receivers named in an incoming push message with this phone's own token and shows
 * the result as an alert. It listens from mount to unmount, on iOS in the DEV environment alone.
 */
import {useEffect} from 'react'
import {Platform} from 'react-native'
import {Config} from '@/core/config/Config'
import {showAlert} from '@/platform/alert'
import {push} from '@/platform/push'
import {getToken} from '@/store/session/pushTokens'

/**
 * A message without `aps`, or one that names no receivers, gives an empty list.
 */
const tokensOf = ({aps}: Record<string, unknown>) => (aps as {tokens?: string[]} | undefined)?.tokens ?? []

/** Developers' iPhones tell whether a message that names its receivers is for them. */
export const useTokenNotice = () =>
  useEffect(() => {
    if (Platform.OS !== 'ios' || Config.ENV !== 'DEV') return undefined
    return push.subscribe(async (data) => {
      const tokens = tokensOf(data)
      // With no receivers this is false and the token isn't even read, so ordinary messages raise
      // no alert.
      const token = tokens.length > 0 && (await getToken())
      if (!token) return
      showAlert(
        tokens.includes(token) ? 'Yes, this notification is for you' : 'No, this notification is not for you',
      )
    })
  }, [])
