/*
 * Reads the running version and compares it with the one in the App Store, once on mounting, and
 * hands both results to the component as state.
 */
import {useEffect, useState} from 'react'
import {Config} from '@/core/config/Config'
import {readOutside} from '@/core/outsideServices'
import {appVersion} from '@/platform/appVersion'
import {updates} from '@/platform/updates'
import {compareVersion} from './versions'

const fetchPublishedVersion = async () => {
  const query = new URLSearchParams({id: Config.IOS_APP_ID ?? '', country: 'ca'})
  const address = `https://itunes.apple.com/lookup?${query}`
  const {results} = await readOutside<{results: {version: string}[]}>(address)
  // Throws when the store lists nothing, and `isOutdated` then stays false.
  return results[0].version
}

/** The running version, and whether the store has a newer one. An unanswered question counts as no. */
export const useVersions = () => {
  const [versionLine, setVersionLine] = useState('')
  const [isOutdated, setIsOutdated] = useState(false)

  useEffect(() => {
    const read = async () => {
      const running = await updates.getRunning()
      // Comes before the request to the store, so the version shows without waiting for the
      // network.
      setVersionLine(running ? `${appVersion}:${running.label}` : appVersion)
      setIsOutdated(compareVersion(appVersion, await fetchPublishedVersion()))
    }
    read().catch(() => {})
  }, [])

  return {versionLine, isOutdated}
}
