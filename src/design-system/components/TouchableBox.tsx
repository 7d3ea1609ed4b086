import type {ReactNode, Ref} from 'react'
import {Pressable, type PressableProps, type StyleProp, type View, type ViewStyle} from 'react-native'
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import {resolveStyle} from '../style/resolveStyle'
import type {BoxStyleProps} from '../style/styleProps'
import {theme, type ShadowName} from '../theme/theme'
import {Box} from './Box'
import {CardDefaultProps} from './cardDefaults'

export interface TouchableBoxProps
  extends BoxStyleProps, Omit<PressableProps, keyof BoxStyleProps | 'style' | 'children'> {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  shadow?: ShadowName
  /** A pressable card. */
  card?: boolean
  activeOpacity?: number
  ref?: Ref<View>
}

/** A box that is pressed, and dims while it is. */
export const TouchableBox = ({
  card = false,
  shadow,
  style,
  activeOpacity = 0.2,
  children,
  ...props
}: TouchableBoxProps) => {
  const isLoading = useIsSkeletonLoading()
  const shadowStyle = theme.shadows[card ? 'medium' : (shadow ?? 'none')]
  const {shadow: _shadow, ...cardDefaults} = CardDefaultProps
  const own = resolveStyle(card ? {...cardDefaults, ...props} : props)
  const styles = [own.style, card || shadow ? shadowStyle : null, style]
  if (isLoading) return <Box style={styles}>{children}</Box>
  return (
    <Pressable
      accessibilityRole="button"
      {...own.rest}
      style={({pressed}) => [styles, pressed && {opacity: activeOpacity}]}
    >
      {children}
    </Pressable>
  )
}
