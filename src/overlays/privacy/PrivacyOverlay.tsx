import {useEffect, useState, type PropsWithChildren} from 'react'
import {Animated, Platform, StyleSheet, View} from 'react-native'
import {addAppStateBreadcrumb} from '@/core/tracking/breadcrumbs'
import {appState, type AppStateStatus} from '@/platform/appState'
import {animate} from '@/platform/interactions'
import {useNativeDriver} from '@/platform/nativeDriver'
import {FadingBlur} from '../FadingBlur'

const FADE_DURATION = 500
const REMOVE_DELAY = 50

/** Hides the application in the system's task switcher and behind its dialogs. */
export const PrivacyOverlay = ({children}: PropsWithChildren) => {
  const [status, setStatus] = useState<AppStateStatus>('active')
  const [isShown, setIsShown] = useState(false)
  const [opacity] = useState(() => new Animated.Value(0))
  const isActive = status === 'active'
  if (!isActive && !isShown) setIsShown(true)

  useEffect(() => appState.subscribe(setStatus), [])
  useEffect(() => addAppStateBreadcrumb(status), [status])
  useEffect(() => {
    let removal: ReturnType<typeof setTimeout> | undefined
    let isCurrent = true
    animate(
      Animated.timing(opacity, {toValue: isActive ? 0 : 1, duration: FADE_DURATION, useNativeDriver}),
      () => {
        if (isActive && isCurrent) removal = setTimeout(() => setIsShown(false), REMOVE_DELAY)
      },
    )
    return () => {
      isCurrent = false
      clearTimeout(removal)
    }
  }, [isActive, opacity])

  return (
    <View style={styles.container}>
      <View style={styles.application}>{children}</View>
      {isShown && (
        <>
          <FadingBlur style={[StyleSheet.absoluteFill, {opacity}]} tint="regular" />
          <Animated.View style={[StyleSheet.absoluteFill, styles.veil, {opacity}]} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: {flex: 1},
  /** A layer of its own, or what stands forward inside it would stand before the blur as well. */
  application: {flex: 1, zIndex: 0},
  /** Android only tints: there a balance could be read through a thinner veil. */
  veil: {backgroundColor: Platform.OS === 'android' ? 'white' : 'rgba(255, 255, 255, 0.75)'},
})
