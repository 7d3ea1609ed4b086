import type {ComponentProps} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'

type AnimatedScrollViewProps = ComponentProps<typeof Animated.ScrollView>

/** A page that scrolls down, and reports how far at most every 16 ms. Its content keeps its own distance to the sides. */
export const AnimatedScrollView = ({style, contentContainerStyle, ...props}: AnimatedScrollViewProps) => (
  <Animated.ScrollView
    scrollEventThrottle={16}
    {...props}
    style={[styles.page, style]}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
)

const styles = StyleSheet.create({
  page: {flex: 1, width: '100%'},
  content: {paddingVertical: metrics.spacing(2)},
})
