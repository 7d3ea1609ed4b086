/*
 * Shows a score as text on a white disc and plays its entry: the disc springs up, ring and text
 * fade in, then the green arc grows to the share of right answers. Four animated values carry
 * this; scale and the two opacities use the platform's driver setting, while the arc's SVG
 * properties are driven from JavaScript. The effect depends on the share alone, and play is an
 * effect event that reads the latest props when it runs.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'
import Svg, {Circle} from 'react-native-svg'
import {Text} from '@/design-system/components/Text'
import {theme} from '@/design-system/theme/theme'
import {motion} from '@/platform/motion'
import {useNativeDriver} from '@/platform/nativeDriver'

const SIZE = 230
const STROKE = 20
const BORDER = 10
/**
 * 115 - 10 - 10 = 95, the middle of the stroke, which SVG draws half to each side; LENGTH is then
 * about 597.
 */
const RADIUS = SIZE / 2 - BORDER - STROKE / 2
const LENGTH = 2 * Math.PI * RADIUS

/**
 * Made once at module level; made during a render, it would be a new component type each time and
 * remount the arc.
 */
const Arc = Animated.createAnimatedComponent(Circle)

interface ProgressCircleProps {
  correctlyAnsweredCount: number
  questionCount: number
  /** Whose score it is; the viewer's own when absent. */
  childName?: string
  delay?: number
  onAnimationComplete?: () => void
}

/** A score as a disc whose ring fills up to the share of right answers. */
export const ProgressCircle = ({
  correctlyAnsweredCount,
  questionCount,
  childName,
  delay = 0,
  onAnimationComplete,
}: ProgressCircleProps) => {
  const [scale] = useState(() => new Animated.Value(0))
  const [ringOpacity] = useState(() => new Animated.Value(0))
  const [textOpacity] = useState(() => new Animated.Value(0))
  const [filled] = useState(() => new Animated.Value(0))
  // No questions count as a share of 0, since 0 / 0 would give NaN.
  const share = questionCount > 0 ? correctlyAnsweredCount / questionCount : 0

  // The entry plays for a new score, not for a new handler.
  const play = useEffectEvent(() => {
    if (motion.isReduced()) {
      for (const value of [scale, ringOpacity, textOpacity]) value.setValue(1)
      filled.setValue(share)
      onAnimationComplete?.()
      return undefined
    }
    const fade = (value: Animated.Value, duration: number, wait: number) =>
      Animated.timing(value, {toValue: 1, duration, delay: wait, useNativeDriver})
    const easing = Easing.inOut(Easing.ease)
    // The parallel part lasts at least 900 ms, as the text waits 300 and fades for 600; only then
    // does the ring fill, to 0.6 in 600 ms.
    const entry = Animated.sequence([
      Animated.delay(delay),
      Animated.parallel([
        Animated.spring(scale, {toValue: 1, friction: 7, useNativeDriver}),
        fade(ringOpacity, 200, 400),
        fade(textOpacity, 600, 300),
      ]),
      Animated.timing(filled, {toValue: share, duration: share * 1000, easing, useNativeDriver: false}),
    ])
    // A stopped entry reports finished as false, so unmounting or a new share doesn't count as
    // completion.
    entry.start(({finished}) => finished && onAnimationComplete?.())
    return entry
  })
  useEffect(() => {
    const entry = play()
    return () => entry?.stop()
  }, [share])

  const ring = {cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none'}

  // For 3 of 5 the dash offset ends at 0.4 × 597, about 239, which leaves 0.6 of the circle drawn.
  return (
    <Animated.View style={[styles.disc, {transform: [{scale}]}]}>
      <Animated.View style={[styles.text, {opacity: textOpacity}]}>
        <Text variant="body0-book" accessibilityRole="header" textAlign="center">
          {childName ?? 'You'} got{'\n'}
          <Text variant="body0"> {correctlyAnsweredCount} </Text>out of
          <Text variant="body0"> {questionCount} </Text>
          {'\n'}questions right
        </Text>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, {opacity: ringOpacity}]}>
        <View style={styles.turned}>
          <Svg width={SIZE} height={SIZE}>
            <Circle {...ring} stroke={theme.colors.mediumGrey} />
            {share > 0 ? (
              <Arc
                {...ring}
                stroke={theme.colors.correctGreen}
                strokeLinecap="round"
                strokeDasharray={[LENGTH, LENGTH]}
                strokeDashoffset={filled.interpolate({inputRange: [0, 1], outputRange: [LENGTH, 0]})}
                // Round ends would show as a dot before there is anything between them.
                strokeOpacity={filled.interpolate({
                  inputRange: [0, 0.01],
                  outputRange: [0, 1],
                  extrapolate: 'clamp',
                })}
              />
            ) : null}
          </Svg>
        </View>
      </Animated.View>
    </Animated.View>
  )
}

/**
 * An SVG circle begins at three o'clock; the quarter turn back lets the arc start at the top. Only
 * the ring is turned, so the text stays upright.
 */
const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  text: {width: 140, zIndex: 1},
  turned: {transform: [{rotate: '-90deg'}]},
})
