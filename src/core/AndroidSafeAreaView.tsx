import type {ReactNode} from 'react'
import {Platform, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** Keeps every screen clear of Android's navigation bar. */
export const AndroidSafeAreaView = ({children}: {children: ReactNode}) => {
  const {bottom} = useSafeAreaInsets()
  return <View style={{flex: 1, paddingBottom: Platform.OS === 'android' ? bottom : 0}}>{children}</View>
}
