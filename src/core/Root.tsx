/*
 * Picks the app's top component once, when the module loads, and draws it with the splash screen
 * in a centred column of the phone's width. The touch reporters sit on that column, so they cover
 * whichever component was picked.
 */
import {Image, StyleSheet, View} from 'react-native'
import {ComponentCatalogueRoot} from '@/component-catalogue/ComponentCatalogueRoot'
import {Config} from '@/core/config/Config'
import {images} from '@/design-system/assets/images'
import {useFontFaces} from '@/design-system/theme/fonts'
import {metrics} from '@/design-system/theme/metrics'
import {withCodePush} from '@/navigation/updates/withCodePush'
import {OutdatedAppRoot} from '@/navigation/versions/OutdatedAppRoot'
import {versionIsOutdated} from '@/navigation/versions/versions'
import {appVersion} from '@/platform/appVersion'
import {touchReporters} from '@/platform/interactions'
import {SplashScreen} from '@/platform/splash'
import {App} from './App'

const chooseRoot = () => {
  // The setting is text, so only the exact string "true" opens the catalogue, and it does so even
  // for an outdated version.
  if (Config.IS_STORYBOOK === 'true') return ComponentCatalogueRoot
  return versionIsOutdated(appVersion) ? OutdatedAppRoot : App
}

/**
 * Wrapped outside the component: a wrapper made during rendering would be a new type each time and
 * would remount the whole app.
 */
const ChosenRoot = withCodePush(chooseRoot())

export const Root = () => {
  // Until the fonts are there the chosen root isn't mounted, while the splash screen already is.
  const hasFonts = useFontFaces()
  return (
    <View style={styles.room}>
      <View style={styles.phone} {...touchReporters}>
        {hasFonts ? <ChosenRoot /> : null}
        <SplashScreen>
          <Image source={images.bootSplashLogo} style={styles.logo} />
        </SplashScreen>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  room: {flex: 1, alignItems: 'center', backgroundColor: '#ededed'},
  phone: {flex: 1, width: metrics.screenWidth, overflow: 'hidden', backgroundColor: 'white'},
  logo: {width: 114, height: 95, resizeMode: 'contain'},
})
