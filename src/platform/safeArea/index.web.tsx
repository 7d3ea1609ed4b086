import {StyleSheet, View} from 'react-native'
import {
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  SafeAreaProvider as MeasuredArea,
  type SafeAreaProviderProps,
} from 'react-native-safe-area-context'

/** A browser that shows a phone has no bars to measure: the given ones hold. */
export const SafeAreaProvider = ({initialMetrics, style, children}: SafeAreaProviderProps) =>
  initialMetrics ? (
    <SafeAreaFrameContext value={initialMetrics.frame}>
      <SafeAreaInsetsContext value={initialMetrics.insets}>
        <View style={[styles.fill, style]}>{children}</View>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  ) : (
    <MeasuredArea style={style}>{children}</MeasuredArea>
  )

const styles = StyleSheet.create({fill: {flex: 1}})
