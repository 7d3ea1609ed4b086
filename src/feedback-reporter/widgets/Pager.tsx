import {useEffect, useState, type ReactNode} from 'react'
import {Animated, View, type ViewProps} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'
import {windowSize} from '../theme/metrics'

interface PagerProps extends Omit<ViewProps, 'children'> {
  page: number
  children: readonly ReactNode[]
  /** Lets pages be as high as what they hold; told whenever that changes. */
  onPageHeight?: (page: number, height: number) => void
}

/** Nobody can press or read what stands beside the page shown. */
const outOfReach = (isAway: boolean): object => ({inert: isAway, 'aria-hidden': isAway})

/** Pages side by side, each as wide as the report. Only the program turns them. */
export const Pager = ({page, children, onPageHeight, style, ...view}: PagerProps) => {
  const [position] = useState(() => new Animated.Value(page))
  useEffect(() => {
    Animated.timing(position, {toValue: page, duration: 300, useNativeDriver}).start()
  }, [position, page])
  const translateX = Animated.multiply(position, -windowSize.width)
  return (
    <View {...view} style={[{width: windowSize.width, overflow: 'hidden'}, style]}>
      <Animated.View
        // Android scrolls and selects only what lies within its parents, so the row is as wide as all pages.
        style={{
          width: children.length * windowSize.width,
          flex: onPageHeight ? undefined : 1,
          flexDirection: 'row',
          alignItems: onPageHeight ? 'flex-start' : 'stretch',
          transform: [{translateX}],
        }}
      >
        {children.map((content, index) => (
          <View
            key={index}
            {...outOfReach(index !== page)}
            onLayout={({nativeEvent}) => onPageHeight?.(index, nativeEvent.layout.height)}
            style={{width: windowSize.width}}
          >
            {content}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}
