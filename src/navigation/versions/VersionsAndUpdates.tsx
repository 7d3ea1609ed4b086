/*
 * Shows the running version and whether the App Store has a newer one, lets people copy the
 * version, and offers the way to the store if theirs is old. `useVersions` does the asking once
 * mounted: first the running update, then Apple's lookup service. Until both have answered, the
 * screen says that the application is up to date.
 */
import {useEffect, useState} from 'react'
import {ScrollView} from 'react-native'
import {Config} from '@/core/config/Config'
import {readOutside} from '@/platform/outsideServices'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {LinkText} from '@/overlays/route-modal-contents/LinkText'
import {appVersion} from '@/platform/appVersion'
import {clipboard} from '@/platform/clipboard'
import {updates} from '@/platform/updates'
import {useAppstoreLink} from './useAppstoreLink'
import {compareVersion} from './versions'

const fetchPublishedVersion = async () => {
  // The lookup answers for one country's store, here the Canadian one.
  const query = new URLSearchParams({id: Config.IOS_APP_ID ?? '', country: 'ca'})
  const address = `https://itunes.apple.com/lookup?${query}`
  const {results} = await readOutside<{results: {version: string}[]}>(address)
  // An empty list makes this throw, which ends in the `catch` of `useVersions`.
  return results[0].version
}

/** The running version, and whether the store has a newer one. An unanswered question counts as no. */
const useVersions = () => {
  const [versionLine, setVersionLine] = useState('')
  const [isOutdated, setIsOutdated] = useState(false)

  useEffect(() => {
    const read = async () => {
      const running = await updates.getRunning()
      // Version 5.2.0 with label v7 gives "5.2.0:v7". It is set before the store is asked, so it
      // stays even if that fails.
      setVersionLine(running ? `${appVersion}:${running.label}` : appVersion)
      // The installed version goes first: swapped, the two would report a newer installation as
      // outdated.
      setIsOutdated(compareVersion(appVersion, await fetchPublishedVersion()))
    }
    read().catch(() => {})
  }, [])

  return {versionLine, isOutdated}
}

export const VersionsAndUpdates = () => {
  const {versionLine, isOutdated} = useVersions()
  const {handleAppStoreLink} = useAppstoreLink()
  // The link's padding of 12 and margin of -12 cancel out: the area to press grows while the
  // layout stays as it is.
  return (
    <ScrollView contentContainerStyle={{padding: 20}}>
      <Card alignItems="center" gap={20}>
        <Box
          width={172}
          height={172}
          borderRadius={86}
          alignItems="center"
          justifyContent="center"
          backgroundColor="zuntoYellow"
        >
          <Image source="bootSplashLogo" width={114} height={95} />
        </Box>
        <Text variant="body1-bold" fontSize={14}>
          {versionLine}
        </Text>
        <Text variant="body1-book" textAlign="center">
          {isOutdated
            ? 'You are currently using an older version of the app. Please download the latest version from the App Store'
            : 'You are currently on the most updated version of the app.'}
        </Text>
        <LinkText
          variant="body1-book"
          textDecoration="underline"
          p={12}
          m={-12}
          onPress={() => void clipboard.setText(versionLine)}
        >
          Copy Version
        </LinkText>
        {isOutdated ? (
          <ZuntoButton label="Go to App Store" onPress={() => void handleAppStoreLink()} />
        ) : null}
      </Card>
    </ScrollView>
  )
}
