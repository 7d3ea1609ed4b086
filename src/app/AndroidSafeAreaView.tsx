import type {ReactNode} from 'react'
import {Platform, StyleSheet, View} from 'react-native'
import {SafeAreaProvider, useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context'

const NO_INSETS = {top: 0, right: 0, bottom: 0, left: 0}

/**
 * Android draws beneath its two bars. This keeps every screen clear of them, with all that lies over it. Screens
 * that mind the bars themselves measure anew inside, or the room for the bars would be left twice.
 */
export const AndroidSafeAreaView = ({children}: {children: ReactNode}) => {
  const {top, bottom} = useSafeAreaInsets()
  const frame = useSafeAreaFrame()
  const isAndroid = Platform.OS === 'android'
  // What the system will say of the room inside; anything else would draw all screens twice.
  const inside = {...frame, y: frame.y + top, height: frame.height - top - bottom}
  return (
    <View role="main" style={[styles.room, isAndroid && {marginTop: top, marginBottom: bottom}]}>
      {isAndroid ? (
        <SafeAreaProvider initialMetrics={{insets: NO_INSETS, frame: inside}}>{children}</SafeAreaProvider>
      ) : (
        children
      )}
    </View>
  )
}

const styles = StyleSheet.create({room: {flex: 1}})
