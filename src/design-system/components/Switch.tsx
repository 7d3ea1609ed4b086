/*
 * Draws a switch whose position is held by its owner: a change of the value sets a target, and two
 * animations carry the thumb and the colours there. A press moves nothing by itself, it only calls
 * the owner. While an action runs and until its ending has played, the thumb holds a spinner and
 * presses are ignored.
 */
import {useEffect, useState} from 'react'
import {Animated, Easing, StyleSheet} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'
import {Pressable} from '@/platform/pressable'
import {theme, type ColorName} from '../theme/theme'
import {AnimatedBox, Box, type BoxProps} from './Box'
import {Spinner} from './Spinner'
import {useLoadingCycle} from './useLoadingCycle'

/**
 * Names from the theme, not colour values; the order matters, as the first belongs to the start of
 * the track.
 */
type ColorPair = readonly [off: ColorName, on: ColorName]

interface SwitchProps extends Omit<BoxProps, 'children'> {
  /**
   * Required, since the switch draws no words that could name it.
   */
  accessibilityLabel: string
  value: boolean
  /** Given the current value; the owner passes the new one back. */
  onValueChange: (value: boolean) => void
  trackColors?: ColorPair
  thumbColors?: ColorPair
  trackWidth?: number
  trackHeight?: number
  thumbSize?: number
  /**
   * In milliseconds, for the slide and the change of colour alike.
   */
  duration?: number
  disabled?: boolean
  isLoading?: boolean
  isFailed?: boolean
  onLoadingFinish?: () => void
}

/** An on/off control whose thumb can show a running action. */
export const Switch = ({
  accessibilityLabel,
  value,
  onValueChange,
  trackColors = ['black10', 'zuntoGreenShadow'],
  thumbColors = ['white', 'zuntoGreen'],
  trackWidth = 36,
  trackHeight = 16,
  thumbSize = 24,
  duration = 250,
  disabled = false,
  isLoading = false,
  isFailed = false,
  onLoadingFinish,
  ...box
}: SwitchProps) => {
  // How far the thumb is moved, in points: with the default track 0 is off and 36 is on.
  const target = value ? trackWidth : 0
  // Two values, so that the thumb slides without the script, which alone can blend colours.
  const [slide] = useState(() => new Animated.Value(target))
  // Both start at the target, so a switch that is on when it first appears doesn't slide there.
  const [blend] = useState(() => new Animated.Value(target))
  // The spinner below gets the bare loading flag, not the busy one: it has to see loading stop to
  // play its ending, and only then calls finish. The busy state has to outlast the flag, or the
  // spinner would be gone before that.
  const {isBusy, finish} = useLoadingCycle(isLoading, onLoadingFinish)
  const isInactive = disabled || isBusy

  useEffect(() => {
    const timing = {toValue: target, duration, easing: Easing.inOut(Easing.ease)}
    const change = Animated.parallel([
      Animated.timing(slide, {...timing, useNativeDriver}),
      Animated.timing(blend, {...timing, useNativeDriver: false}),
    ])
    change.start()
    // A new target in the middle of a slide stops the old pair first; the next one goes on from
    // where the thumb stands.
    return () => change.stop()
  }, [target, duration, slide, blend])

  // The input range has to match the two targets: 0 gives the first colour of the pair, the full
  // track width the second.
  const between = ([off, on]: ColorPair) =>
    blend.interpolate({inputRange: [0, trackWidth], outputRange: [theme.colors[off], theme.colors[on]]})

  // The thumb is centred on an end of the track and hangs over it by half its size. By default its
  // holder stands 36 - 12 = 24 from the right, so it covers -12 to 12; moved by 36 it covers 24 to
  // 48. The margins of 12 and 4 make room for that: 60 by 24 in all.
  return (
    <Box {...box}>
      <Pressable
        accessibilityRole="switch"
        accessibilityLabel={accessibilityLabel}
        aria-checked={value}
        accessibilityState={{checked: value, disabled: isInactive, busy: isBusy}}
        disabled={isInactive}
        hitSlop={10}
        onPress={() => onValueChange(value)}
      >
        <AnimatedBox
          width={trackWidth}
          height={trackHeight}
          borderRadius={trackHeight / 2}
          mx={thumbSize / 2}
          my={(thumbSize - trackHeight) / 2}
          justifyContent="center"
          opacity={isInactive ? 0.5 : 1}
          style={{backgroundColor: between(trackColors)}}
        >
          <Animated.View
            style={[styles.holder, {right: trackWidth - thumbSize / 2, transform: [{translateX: slide}]}]}
          >
            <AnimatedBox
              width={thumbSize}
              height={thumbSize}
              borderRadius={thumbSize / 2}
              shadow="small"
              borderWidth={StyleSheet.hairlineWidth}
              borderColor="black20"
              style={{backgroundColor: between(thumbColors)}}
            >
              {isBusy ? (
                <Box opacity={0.3}>
                  <Spinner
                    variant="secondary"
                    size={thumbSize}
                    isLoading={isLoading}
                    isFailed={isFailed}
                    onLoadingFinish={finish}
                  />
                </Box>
              ) : null}
            </AnimatedBox>
          </Animated.View>
        </AnimatedBox>
      </Pressable>
    </Box>
  )
}

/**
 * Out of the flow, so that the thumb's place depends on nothing but its offset; the track still
 * centres it from top to bottom.
 */
const styles = StyleSheet.create({holder: {position: 'absolute'}})
