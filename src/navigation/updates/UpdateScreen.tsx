/*
 * Draws the logo in the middle of a white screen and, while an update downloads, a message with a
 * progress bar that opens beneath it. The caller holds the state and passes it in; the only thing
 * kept here is the animated height of the message, which an effect moves whenever `isDownloading`
 * changes.
 */
import {useEffect, useState} from 'react'
import {Animated, Image, StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import {images} from '@/design-system/assets/images'
import {theme} from '@/design-system/theme/theme'
import {fontFaces} from '@/design-system/theme/fonts'

interface Props {
  isDownloading: boolean
  /** From 0 to 1. */
  progress: number
}

/** Looks like the splash screen. Stands outside every provider, so it draws with plain elements. */
export const UpdateScreen = ({isDownloading, progress}: Props) => {
  const {width} = useWindowDimensions()
  // Made once and kept: a new value at every drawing would lose the height reached and run the
  // effect again.
  const [height] = useState(() => new Animated.Value(0))

  useEffect(() => {
    // Height is a layout property, which the native driver can't animate, so this runs in
    // JavaScript.
    Animated.timing(height, {toValue: isDownloading ? 60 : 0, duration: 300, useNativeDriver: false}).start()
  }, [height, isDownloading])

  return (
    <View style={styles.screen}>
      <Image source={images.bootSplashLogo} style={styles.logo} accessibilityLabel="Zunto" />
      <Animated.View style={[styles.message, {height}]} aria-hidden={!isDownloading}>
        <View
          accessibilityRole="progressbar"
          aria-valuenow={Math.round(progress * 100)}
          style={[styles.bar, {width: width - 100}]}
        >
          <View style={[styles.filled, {width: `${progress * 100}%`}]} />
        </View>
        <Text allowFontScaling={false} style={styles.text}>
          Updating app...
        </Text>
      </Animated.View>
    </View>
  )
}

/**
 * `message` clips what it holds, so at height 0 the bar and the text are drawn but not seen.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white'},
  logo: {width: 114, height: 95, resizeMode: 'contain'},
  message: {justifyContent: 'flex-end', alignItems: 'center', overflow: 'hidden'},
  bar: {height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: theme.colors.black10},
  filled: {height: '100%', backgroundColor: theme.colors.black},
  text: {fontFamily: fontFaces.regular, fontSize: 12, marginTop: 10},
})
