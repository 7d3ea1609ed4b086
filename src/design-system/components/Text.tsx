import type {Ref} from 'react'
import {Text as NativeText, type TextProps as NativeTextProps} from 'react-native'
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import {resolveStyle} from '../style/resolveStyle'
import type {TextStyleProps} from '../style/styleProps'
import {textVariants} from '../theme/textVariants'
import {theme, type ColorName} from '../theme/theme'
import {Box} from './Box'

export interface TextProps extends TextStyleProps, Omit<NativeTextProps, keyof TextStyleProps> {
  /** Draws the real text inside a loading area too. */
  disableLoading?: boolean
  textDecoration?: 'none' | 'underline' | 'line-through' | 'underline line-through'
  ref?: Ref<NativeText>
}

/** The bare text of the kit: text variant, style properties, then `style`. Its size is ours, not the phone's setting. */
export const StyledText = ({variant, textDecoration, style, ...props}: Omit<TextProps, 'disableLoading'>) => {
  const own = resolveStyle(props, variant && textVariants[variant])
  const decoration = textDecoration && {
    textDecorationLine: textDecoration,
    textDecorationColor: theme.colors[props.color as ColorName],
  }
  return <NativeText allowFontScaling={false} {...own.rest} style={[own.style, decoration, style]} />
}

/** A text; inside a loading area a grey pill of its size. */
export const Text = ({disableLoading = false, ...props}: TextProps) => {
  const isLoading = useIsSkeletonLoading() && !disableLoading
  if (!isLoading) return <StyledText {...props} />
  const {children, color: _color, textAlign, variant, style, ref, ...layout} = props
  return (
    <Box {...(layout as object)}>
      <Box py={3} alignSelf="flex-start">
        <StyledText
          ref={ref}
          variant={variant}
          textAlign={textAlign}
          color="transparent"
          backgroundColor="skeleton"
          borderRadius={10}
          overflow="hidden"
          style={style}
        >
          {children ?? 'Loading...'}
        </StyledText>
      </Box>
    </Box>
  )
}
