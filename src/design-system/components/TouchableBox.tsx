/*
 * Builds a box that can be pressed, as a card if asked. Defaults, given properties and shadow are
 * put together first, and only then is it decided whether a button or a plain box is drawn, so
 * both look alike.
 */
import type {ReactNode, Ref} from 'react'
import type {PressableProps, StyleProp, View, ViewStyle} from 'react-native'
import {Pressable} from '@/platform/pressable'
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import {resolveStyle} from '../style/resolveStyle'
import type {BoxStyleProps} from '../style/styleProps'
import type {ShadowName} from '../theme/theme'
import {Box, useShadowStyle, type BoxProps} from './Box'
import {CardDefaultProps} from './cardDefaults'

interface StyledTouchableBoxProps
  extends BoxStyleProps, Omit<PressableProps, keyof BoxStyleProps | 'style' | 'children'> {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /**
   * The opacity while pressed: 1 means that a press doesn't show.
   */
  activeOpacity?: number
  ref?: Ref<View>
}

/** The bare box that is pressed, and dims while it is. */
export const StyledTouchableBox = ({style, activeOpacity = 0.2, ...props}: StyledTouchableBoxProps) => {
  // Takes the style properties out of the rest, so that only the others reach the pressable.
  const own = resolveStyle(props)
  return (
    <Pressable
      accessibilityRole="button"
      {...own.rest}
      style={({pressed}) => [own.style, style, pressed && {opacity: activeOpacity}]}
    />
  )
}

export interface TouchableBoxProps extends StyledTouchableBoxProps {
  shadow?: ShadowName
  /** A pressable card. */
  card?: boolean
}

/** A box that is pressed; inside a loading area a plain one. */
export const TouchableBox = ({card = false, shadow, style, ...props}: TouchableBoxProps) => {
  const isLoading = useIsSkeletonLoading()
  // The shadow is no plain style property here: it goes through its own hook.
  const {shadow: cardShadow, ...cardDefaults} = CardDefaultProps
  // Given properties come last and win. A key that is there but undefined wins too:
  // `p={undefined}` leaves a card without padding.
  const all = card ? {...cardDefaults, ...props} : props
  // A card's shadow can't be changed by the property, only by the style, which comes last. The
  // hook has to run before the branch below, since hooks need the same order in each render.
  const styles = [useShadowStyle(card ? cardShadow : shadow), style]
  if (isLoading) {
    // Without its press and role the placeholder isn't offered as a button.
    const {onPress: _press, accessibilityRole: _role, ...placeholder} = all
    return <Box {...(placeholder as BoxProps)} style={styles} />
  }
  return <StyledTouchableBox {...all} style={styles} />
}
