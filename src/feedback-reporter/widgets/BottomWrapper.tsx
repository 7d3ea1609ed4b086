/*
 * Lays a full-width bar in the surface colour with a thin line on top, and leaves 70 below it on
 * Android; a caller's style wins.
 */
import {Platform, View, type ViewProps} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'

export const BottomWrapper = ({style, ...bar}: ViewProps) => {
  const {colors} = useTheme()
  return (
    <View
      {...bar}
      style={[
        {
          width: '100%',
          marginBottom: Platform.OS === 'android' ? 70 : 0,
          borderTopWidth: 0.5,
          borderTopColor: colors.brandSecondary,
          backgroundColor: colors.brandPrimary,
        },
        style,
      ]}
    />
  )
}
