import type {Ref} from 'react'
import {StyleSheet, Text as NativeText, type TextProps as NativeTextProps, type TextStyle} from 'react-native'
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import {resolveStyle} from '../style/resolveStyle'
import type {TextStyleProps} from '../style/styleProps'
import {textVariants} from '../theme/textVariants'
import {theme, type ColorName} from '../theme/theme'
import {Box, type BoxProps} from './Box'
import {linkPlace} from './linkPlace'
import {textOf} from './LiveRegion'
import {useHeading} from './useHeading'

export interface TextProps extends TextStyleProps, Omit<NativeTextProps, keyof TextStyleProps> {
  /** Draws the real text inside a loading area too. */
  disableLoading?: boolean
  textDecoration?: 'none' | 'underline' | 'line-through' | 'underline line-through'
  ref?: Ref<NativeText>
}

/**
 * A centred text looks best in lines of like length. Each platform has its own way there.
 * One in the middle of a column also needs telling that a long word must break.
 */
const centredBreaks = {textBreakStrategy: 'balanced'} as const
const centred = StyleSheet.create({
  /** A browser evens out the first paragraph alone; several have the page's own way, which leaves no single words. */
  paragraph: {textWrap: 'balance'} as TextStyle,
  text: {maxWidth: '100%'},
})

type StyledTextProps = Omit<TextProps, 'disableLoading'>

/** No component of its own: texts are the most of what a screen draws. */
const drawText = ({variant, textDecoration, style, children, ...props}: StyledTextProps) => {
  const own = resolveStyle(props, variant && textVariants[variant])
  const decoration = textDecoration && {
    textDecorationLine: textDecoration,
    textDecorationColor: theme.colors[props.color as ColorName],
  }
  const isCentred = props.textAlign === 'center'
  const isOneParagraph = isCentred && !textOf(children).includes('\n')
  return (
    <NativeText
      allowFontScaling={false}
      lineBreakStrategyIOS="push-out"
      {...linkPlace(props)}
      {...(isCentred && centredBreaks)}
      {...own.rest}
      style={[isCentred && centred.text, isOneParagraph && centred.paragraph, own.style, decoration, style]}
    >
      {children}
    </NativeText>
  )
}

const Heading = ({ref, ...props}: StyledTextProps) => drawText({...props, ref: useHeading(ref)})

const draw = (props: StyledTextProps) =>
  props.accessibilityRole === 'header' ? <Heading {...props} /> : drawText(props)

/** The bare text of the kit: text variant, style properties, then `style`. Its size is ours, not the phone's setting. */
export const StyledText = (props: StyledTextProps) => draw(props)

const pillPlace = {center: 'center', right: 'flex-end'} as const

/** Leaves a gap to the pills above and below. */
const slim = {transform: [{scaleY: 0.8}]}

/** A grey pill, in the room that the text will take: nothing moves when it comes. */
const LoadingText = ({
  children,
  color: _color,
  textAlign,
  variant,
  style,
  ref,
  ...props
}: StyledTextProps) => {
  const {fontFamily, fontSize, fontWeight, lineHeight, letterSpacing, numberOfLines, ...layout} = props
  return (
    // What a placeholder says is invented, and nobody should be read it.
    <Box {...(layout as BoxProps)} aria-hidden>
      <Box
        py={3}
        my={-3}
        maxWidth="100%"
        alignSelf={pillPlace[textAlign as keyof typeof pillPlace] ?? 'flex-start'}
      >
        {drawText({
          ref,
          variant,
          textAlign,
          fontFamily,
          fontSize,
          fontWeight,
          lineHeight,
          letterSpacing,
          numberOfLines,
          color: 'transparent',
          backgroundColor: 'skeleton',
          borderRadius: 10,
          minWidth: 20,
          overflow: 'hidden',
          style: [style, slim],
          children: children || 'Loading...',
        })}
      </Box>
    </Box>
  )
}

/** A text; inside a loading area a grey pill of its size. */
export const Text = ({disableLoading = false, ...props}: TextProps) => {
  const isLoading = useIsSkeletonLoading() && !disableLoading
  return isLoading ? <LoadingText {...props} /> : draw(props)
}
