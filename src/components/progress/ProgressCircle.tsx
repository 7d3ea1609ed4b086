import {useEffect, useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import Svg, {Circle} from 'react-native-svg'
import {Text} from '@/design-system/components/Text'
import {theme} from '@/design-system/theme/theme'
import {useNativeDriver} from '@/platform/nativeDriver'

const SIZE = 230
const STROKE = 20
const BORDER = 10
const RADIUS = SIZE / 2 - BORDER - STROKE / 2
const LENGTH = 2 * Math.PI * RADIUS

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
  const [filled, setFilled] = useState(0)

  useEffect(() => {
    const fade = (value: Animated.Value, duration: number, wait: number) =>
      Animated.timing(value, {toValue: 1, duration, delay: wait, useNativeDriver})
    const entry = Animated.sequence([
      Animated.delay(delay),
      Animated.parallel([
        Animated.spring(scale, {toValue: 1, friction: 7, useNativeDriver}),
        fade(ringOpacity, 200, 400),
        fade(textOpacity, 600, 300),
      ]),
    ])
    entry.start(({finished}) => {
      if (!finished) return
      setFilled(questionCount > 0 ? correctlyAnsweredCount / questionCount : 0)
      onAnimationComplete?.()
    })
    return () => entry.stop()
    // The entry plays for a new score, not for a new handler.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [correctlyAnsweredCount])

  const ring = {cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none'}

  return (
    <Animated.View style={[styles.disc, {transform: [{scale}]}]}>
      <Animated.View style={[styles.text, {opacity: textOpacity}]}>
        <Text variant="body0-book" textAlign="center">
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
            {filled > 0 ? (
              <Circle
                {...ring}
                stroke={theme.colors.correctGreen}
                strokeLinecap="round"
                strokeDasharray={`${LENGTH * filled} ${LENGTH}`}
              />
            ) : null}
          </Svg>
        </View>
      </Animated.View>
    </Animated.View>
  )
}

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
