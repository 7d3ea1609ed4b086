import {ScrollView} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {LinkText} from '@/overlays/route-modal-contents/LinkText'
import {clipboard} from '@/platform/clipboard'
import {useAppstoreLink} from './useAppstoreLink'
import {useVersions} from './useVersions'

export const VersionsAndUpdates = () => {
  const {versionLine, isOutdated} = useVersions()
  const {handleAppStoreLink} = useAppstoreLink()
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
