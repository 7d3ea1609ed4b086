import {Image, StyleSheet, View} from 'react-native'
import {images} from '@/design-system/assets/images'
import {useFontFaces} from '@/design-system/theme/useFontFaces'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {ScreenBoundary} from '@/navigation/broken/ScreenBoundary'
import {withCodePush} from '@/navigation/updates/withCodePush'
import {appVersion} from '@/platform/appVersion'
import {touchReporters} from '@/platform/interactions'
import {SplashScreen} from '@/platform/splash'
import {chooseRoot} from './chooseRoot'

const ChosenRoot = withCodePush(chooseRoot(appVersion))

export const Root = () => {
  const hasFonts = useFontFaces()
  const width = useScreenWidth()
  return (
    <View style={styles.room}>
      <View style={[styles.phone, {width}]} {...touchReporters}>
        {hasFonts ? (
          <ScreenBoundary>
            <ChosenRoot />
          </ScreenBoundary>
        ) : null}
        <SplashScreen>
          <Image source={images.bootSplashLogo} style={styles.logo} />
        </SplashScreen>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  room: {flex: 1, alignItems: 'center', backgroundColor: '#ededed'},
  phone: {flex: 1, overflow: 'hidden', backgroundColor: 'white'},
  logo: {width: 114, height: 95, resizeMode: 'contain'},
})
