/*
 * Keeps a root component from being drawn until the update check has ended, and shows the progress
 * meanwhile. `useUpdateGate` starts the check on mounting and turns what `syncUpdate` reports into
 * state, from which `withCodePush` chooses between the update screen and the root. The splash is
 * called up again before the root mounts, and hiding it is then left to the root.
 */
import {useEffect, useState, type ComponentType} from 'react'
import {Animated, Image, StyleSheet, useWindowDimensions, View} from 'react-native'
import {images} from '@/design-system/assets/images'
import {Text} from '@/design-system/components/Text'
import {fontFaces} from '@/design-system/theme/fonts'
import {theme} from '@/design-system/theme/theme'
import {splash} from '@/platform/splash'
import {updates} from '@/platform/updates'
import {syncUpdate} from './syncUpdate'

interface UpdateScreenProps {
  isDownloading: boolean
  /** From 0 to 1. */
  progress: number
}

/** Looks like the splash screen. Stands outside every provider, so it draws with plain elements. */
const UpdateScreen = ({isDownloading, progress}: UpdateScreenProps) => {
  const {width} = useWindowDimensions()
  // One value for the life of the component, so an animation goes on from the height already
  // reached.
  const [height] = useState(() => new Animated.Value(0))

  useEffect(() => {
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
        <Text style={styles.text}>Updating app...</Text>
      </Animated.View>
    </View>
  )
}

/**
 * `isComplete` turns true in the end, whatever the network and the update service do. Where no update can come,
 * nobody waits.
 */
const useUpdateGate = () => {
  // Where updates are off, the first drawing already holds the root, and the effect leaves the
  // splash alone.
  const [isComplete, setIsComplete] = useState(!updates.isEnabled)
  const [isDownloading, setIsDownloading] = useState(false)
  const [progress, setProgress] = useState(0)

  useEffect(() => {
    if (!updates.isEnabled) return
    const pass = async () => {
      // The splash gives way to its look-alike, which can show the progress.
      await splash.hide()
      await syncUpdate({onDownloading: setIsDownloading, onProgress: setProgress})
      // The wait can also end through silence in the middle of a download, with no further status
      // to close the message.
      setIsDownloading(false)
      // Awaited before the root is let in, so that the change of screens happens behind the
      // splash.
      await splash.show()
      setIsComplete(true)
    }
    void pass()
  }, [])

  return {isComplete, isDownloading, progress}
}

/** Draws the root once the newest bundle runs, or as soon as it is clear that none will come. */
export const withCodePush = <Props extends object>(Root: ComponentType<Props>) => {
  // Until the check is over the root isn't mounted at all, so none of its effects run early.
  const Gate = (props: Props) => {
    const {isComplete, isDownloading, progress} = useUpdateGate()
    return (
      <View style={styles.application}>
        {isComplete ? (
          <Root {...props} />
        ) : (
          <UpdateScreen isDownloading={isDownloading} progress={progress} />
        )}
      </View>
    )
  }
  // Wrap a root once, at module level: a call while drawing would make a new component type each
  // time and mount everything afresh.
  return Gate
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white'},
  logo: {width: 114, height: 95, resizeMode: 'contain'},
  message: {justifyContent: 'flex-end', alignItems: 'center', overflow: 'hidden'},
  bar: {height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: theme.colors.black10},
  filled: {height: '100%', backgroundColor: theme.colors.black},
  text: {fontFamily: fontFaces.regular, fontSize: 12, marginTop: 10},
  application: {flex: 1, backgroundColor: 'white'},
})
