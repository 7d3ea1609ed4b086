/*
 * Draws a rule two units high in the theme's secondary brand colour; the caller's style comes
 * last.
 */
import {Animated, type ViewProps} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'

export const Line = ({style}: {style?: Animated.WithAnimatedValue<ViewProps['style']>}) => (
  <Animated.View style={[{height: 2, backgroundColor: useTheme().colors.brandSecondary}, style as object]} />
)
