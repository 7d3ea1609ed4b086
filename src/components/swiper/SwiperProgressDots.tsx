/*
 * Gives each entry of the data a ring and moves the balls inside from one shared animated offset,
 * so the dots hold no state of their own. The offset must be in the same unit as the page width,
 * since each ring derives its ball's place from the two.
 */
import {Animated, StyleSheet, View} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'

const vesselWidth = 10

interface SwiperProgressDotsProps {
  data: readonly unknown[]
  animatedValue: Animated.Value
  progressMultiplier?: number
}

/** One ring a page; a ball slides out of one ring while the next one's slides in. */
export const SwiperProgressDots = ({data, animatedValue, progressMultiplier}: SwiperProgressDotsProps) => {
  // A multiplier of 0 falls back too, as it would shrink every input range below to a single
  // point.
  const width = progressMultiplier || metrics.screenWidth
  return (
    <View style={styles.row} aria-hidden>
      {data.map((_, index) => {
        // With pages 300 wide, ring 1 maps offsets 0 to 600 onto -10 to 10: its ball is centred at
        // 300 and a full ring's width aside at 0. Meanwhile ring 0's ball goes from 0 to 10.
        const translateX = animatedValue.interpolate({
          inputRange: [width * (index - 1), width * (index + 1)],
          outputRange: [-vesselWidth, vesselWidth],
          extrapolate: 'clamp',
        })
        return (
          <View key={index} style={styles.ring}>
            <Animated.View style={[styles.ball, {transform: [{translateX}]}]} />
          </View>
        )
      })}
    </View>
  )
}

/**
 * Must stand above the styles, which spread it while the module loads.
 */
const dot = {width: vesselWidth, height: vesselWidth, borderRadius: vesselWidth / 2}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', zIndex: 1, marginBottom: 20},
  ring: {
    ...dot,
    borderWidth: 1,
    borderColor: 'black',
    marginHorizontal: 6.5,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ball: {...dot, backgroundColor: 'black'},
})
