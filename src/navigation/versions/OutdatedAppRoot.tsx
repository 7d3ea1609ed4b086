/*
 * Draws a single screen that asks people to get a newer version, with a button that leads to the
 * store. `withCodePush` runs its update check first, so the root mounts only after that has ended.
 * The root then sets up the texts and the safe area, puts the screen beneath them and hides the
 * splash.
 */
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useEffect} from 'react'
import {Confetti} from '@/components/confetti/Confetti'
import {ZuntoCard} from '@/components/ZuntoCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {LanguageProvider} from '@/core/texts/LanguageProvider'
import {useI18nClient} from '@/core/texts/useI18nClient'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {phone} from '@/design-system/theme/phone'
import {theme} from '@/design-system/theme/theme'
import {SafeAreaProvider} from '@/platform/safeArea'
import {splash} from '@/platform/splash'
import {StatusBar} from '@/platform/statusBar'
import {withCodePush} from '../updates/withCodePush'
import {useAppstoreLink} from './useAppstoreLink'

/** All that people with too old a version get to see. */
const OutdatedAppScreen = () => {
  const {t} = useTranslation('app')
  // Makes the scrolled content as high as the window; without it the content would be only as high
  // as the card, which could then not be centred.
  const {height} = useWindowDimensions()
  const {handleAppStoreLink} = useAppstoreLink()
  return (
    <View style={styles.screen}>
      <StatusBar />
      <ScrollView contentContainerStyle={[styles.page, {height}]}>
        <ZuntoCard p={40} alignItems="center">
          <Image source="iconsAlertZuntoUpdate" />
          <Text variant="h2" accessibilityRole="header" mt={30} textAlign="center">
            {t('deprecated.title')}
          </Text>
          <Text variant="body1-book" textAlign="center" m={20}>
            {t('deprecated.body')}
          </Text>
          <ZuntoButton mt={10} label={t('deprecated.button')} onPress={() => void handleAppStoreLink()} />
        </ZuntoCard>
      </ScrollView>
      <Confetti playOnMount strength={1} />
    </View>
  )
}

/** Started in place of the application: no store and no navigation, so there is no way past its one screen. */
export const OutdatedAppRoot = withCodePush(() => {
  // The screen is a component of its own so that its hooks run below the providers set up here.
  const i18n = useI18nClient()
  // The update gate calls the splash up again before this mounts, so it has to be hidden here.
  // `void` keeps the promise from being returned, as React expects nothing or a cleanup function
  // from an effect.
  useEffect(() => void splash.hide(550), [])
  return (
    <LanguageProvider i18n={i18n}>
      <SafeAreaProvider initialMetrics={phone.room}>
        <OutdatedAppScreen />
      </SafeAreaProvider>
    </LanguageProvider>
  )
})

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: theme.colors.yellow},
  page: {justifyContent: 'center', padding: 20},
})
