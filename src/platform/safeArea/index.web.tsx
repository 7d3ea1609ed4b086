import {StyleSheet, View} from 'react-native'
import {
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  SafeAreaProvider as MeasuredArea,
  type SafeAreaProviderProps,
} from 'react-native-safe-area-context'
import type {WindowAreaProps} from './types'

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

/** A window covers all of a phone's screen, whatever room the pages below it are given. */
export const WindowArea = ({room, children}: WindowAreaProps) =>
  room ? <SafeAreaProvider initialMetrics={room}>{children}</SafeAreaProvider> : children

const styles = StyleSheet.create({fill: {flex: 1}})
