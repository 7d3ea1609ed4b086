import {useEffect, useState, type ReactNode} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {animate} from '@/platform/interactions'
import {useNativeDriver} from '@/platform/nativeDriver'

interface WeekPagerProps {
  /** 0 is the active week, which stands at the right end; older ones follow to the left. */
  index: number
  renderWeek: (index: number) => ReactNode
}

const SLIDE_DURATION = 300

/** For keyboards and screen readers the week has gone as soon as it begins to. */
const outOfReach: object = {inert: true, 'aria-hidden': true}

/** One week wide and as high as the week on screen. Only that one is drawn, and while they slide the one before. */
export const WeekPager = ({index, renderWeek}: WeekPagerProps) => {
  const width = useScreenWidth()
  const [shown, setShown] = useState(index)
  const [leaving, setLeaving] = useState<number>()
  const [position] = useState(() => new Animated.Value(index))
  if (shown !== index) {
    setLeaving(shown)
    setShown(index)
  }

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: index,
      duration: SLIDE_DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver,
    })
    animate(slide, ({finished}) => finished && setLeaving(undefined))
    return () => slide.stop()
  }, [index, position])

  const translateX = Animated.multiply(position, width)
  const styleOf = (week: number) => ({width, left: -week * width})
  return (
    <Animated.View style={{transform: [{translateX}]}}>
      {leaving === undefined || leaving === index ? null : (
        <View key={leaving} {...outOfReach} style={[styles.week, styles.leaving, styleOf(leaving)]}>
          {renderWeek(leaving)}
        </View>
      )}
      <View key={index} style={[styles.week, styleOf(index)]}>
        {renderWeek(index)}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  week: {paddingHorizontal: metrics.spacing(2)},
  leaving: {position: 'absolute', top: 0},
})
