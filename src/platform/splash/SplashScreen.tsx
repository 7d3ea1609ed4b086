/*
 * Covers the application with a white layer around its children for as long as `covering` says so.
 * The opacity is an animated value shared with the fades, so fading needs no render. The system's
 * splash goes only on this layer's `onLayout`, when the layer already has its place.
 */
import {useSyncExternalStore} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {hideSystemSplash} from './systemSplash'
import {covering, splashOpacity} from './splash'
import type {SplashScreenProps} from './types'

/** Takes over from the system's splash screen, which can't be shown again. */
export function SplashScreen({children}: SplashScreenProps) {
  const isCovering = useSyncExternalStore(covering.subscribe, covering.get, covering.get)
  if (!isCovering) return null
  return (
    <Animated.View
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      onLayout={hideSystemSplash}
      style={[styles.cover, {opacity: splashOpacity}]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
})
