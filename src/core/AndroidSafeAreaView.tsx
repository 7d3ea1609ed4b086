import type {ReactNode} from 'react'
import {Platform, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** Android draws beneath its two bars. This keeps every screen clear of them, with all that lies over it. */
export const AndroidSafeAreaView = ({children}: {children: ReactNode}) => {
  const {top, bottom} = useSafeAreaInsets()
  const margins = Platform.OS === 'android' && {marginTop: top, marginBottom: bottom}
  return (
    <View role="main" style={[{flex: 1}, margins]}>
      {children}
    </View>
  )
}
