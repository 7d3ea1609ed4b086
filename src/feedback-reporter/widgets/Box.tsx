/*
 * Wraps View so that layout can be written as props: takeStyle turns them into a style, and the
 * rest reaches the View.
 */
import type {Ref} from 'react'
import {View, type ViewProps} from 'react-native'
import {takeStyle, type StyleProps} from '../theme/styleProps'
import type {ColorRole} from '../theme/theme'
import {useTheme} from '../theme/ThemeProvider'

type Layout =
  'height' | 'minHeight' | 'position' | 'zIndex' | 'left' | 'right' | 'justifyContent' | 'borderRadius'

interface BoxProps extends ViewProps, StyleProps<Layout> {
  backgroundColor?: ColorRole
  ref?: Ref<View>
}

export const Box = ({backgroundColor, style, ...props}: BoxProps) => {
  const {colors} = useTheme()
  const own = takeStyle(props)
  const fill = backgroundColor && {backgroundColor: colors[backgroundColor]}
  // Later entries win, so style beats the layout props and backgroundColor.
  return <View {...own.rest} style={[fill, own.style, style]} />
}
