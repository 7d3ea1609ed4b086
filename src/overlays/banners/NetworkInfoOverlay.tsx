/*
 * Follows the network's state and turns each change into an animation of one banner. A loss mounts
 * the banner, turns it red and then opens it; a return turns it green, holds it for a moment,
 * closes it and unmounts it. Two animated values, for colour and height, outlast these runs, so a
 * new run goes on from wherever the last one stopped. The band behind the clock is coloured along
 * with the banner.
 */
import {useEffect, useRef, useState} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {addNetworkBreadcrumb} from '@/core/tracking/breadcrumbs'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {colors} from '@/design-system/theme/colors'
import {runAfterInteractions} from '@/platform/interactions'
import {colourClockBand} from '../clockBand'
import {network, type Reachability} from '@/platform/network'
import {LiveRegion} from '@/design-system/components/LiveRegion'

/** The text stands below the clock, and covers no more than it needs. */
const NETWORK_OVERLAY_HEIGHT = metrics.statusBarHeight + 30
const CONNECTED_DURATION = 1000

/** Red: 1, green: 0. */
const colour = (value: Animated.Value, toValue: 0 | 1) =>
  Animated.spring(value, {toValue, useNativeDriver: false})

/**
 * Height is a layout property, which the native driver can't animate.
 */
const height = (value: Animated.Value, toValue: 0 | 1) =>
  Animated.timing(value, {toValue, duration: 250, delay: 250, useNativeDriver: false})

/** Says that the connection is lost, and for a moment that it is back. */
export const NetworkInfoOverlay = () => {
  // Null until the network has reported; no animation runs for it.
  const [isReachable, setIsReachable] = useState<Reachability>(null)
  const [red] = useState(() => new Animated.Value(1))
  const [openness] = useState(() => new Animated.Value(0))
  const [isShown, setIsShown] = useState(false)
  // Kept so that the next change can stop a run still under way.
  const running = useRef<Animated.CompositeAnimation>(undefined)

  useEffect(() => network.subscribe(setIsReachable), [])
  useEffect(() => {
    addNetworkBreadcrumb(isReachable)
    if (isReachable === null) return
    const task = runAfterInteractions(() => {
      running.current?.stop()
      // On return the colour changes at once, while closing waits: 1000 of hold, 250 of delay and
      // 250 of movement make 1500 ms. On loss the colour goes first, so the banner doesn't open in
      // green.
      running.current = isReachable
        ? Animated.parallel([
            colour(red, 0),
            Animated.sequence([Animated.delay(CONNECTED_DURATION), height(openness, 0)]),
          ])
        : Animated.sequence([colour(red, 1), height(openness, 1)])
      // Must be mounted before the run starts, or there would be nothing to see opening.
      if (!isReachable) setIsShown(true)
      // A stopped run reports `finished` as false and leaves the banner alone. Without that check,
      // a closing run cut short by a new loss could unmount the banner.
      running.current.start(({finished}) => finished && setIsShown(!isReachable))
    })
    // Drops a change that is still waiting when the next one arrives.
    return task.cancel
  }, [isReachable, red, openness])

  // What `colourClockBand` returns becomes the effect's cleanup, which runs before the colour
  // changes or the banner goes.
  useEffect(
    () => (isShown ? colourClockBand(isReachable ? colors.green : colors.errorRed) : undefined),
    [isShown, isReachable],
  )

  const text = isReachable ? 'Connected to Internet' : 'No Internet Connection'
  return (
    // It lies over the header for as long as the connection is lost; the way back has to work meanwhile.
    <LiveRegion pointerEvents="none" style={styles.place} announcement={isShown && text}>
      {isShown && (
        <Animated.View
          style={[
            styles.banner,
            {
              height: openness.interpolate({inputRange: [0, 1], outputRange: [0, NETWORK_OVERLAY_HEIGHT]}),
              backgroundColor: red.interpolate({
                inputRange: [0, 1],
                outputRange: [colors.green, colors.errorRed],
              }),
            },
          ]}
        >
          <Text variant="body2-bold" color="black" textAlign="center" mb={10}>
            {text}
          </Text>
        </Animated.View>
      )}
    </LiveRegion>
  )
}

const styles = StyleSheet.create({
  place: {position: 'absolute', top: 0, width: '100%', zIndex: 1},
  banner: {alignItems: 'center', justifyContent: 'flex-end'},
})
