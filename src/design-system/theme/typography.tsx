/*
 * Makes the older kit's text components from fixed looks laid under the caller's properties. One
 * maker gives a plain text, the other a text whose face the caller can choose by `weight`; both
 * draw through `StyledText`.
 */
import type {Ref} from 'react'
import type {Text as NativeText, TextProps as NativeTextProps} from 'react-native'
import {StyledText} from '../components/Text'
import type {TextStyleProps} from '../style/styleProps'
import type {FontFace} from './fonts'

interface LegacyTextProps extends NativeTextProps {
  ref?: Ref<NativeText>
}

interface WeightedTextProps extends LegacyTextProps {
  weight?: FontFace
}

/**
 * The caller's properties come last and override the look. Call this outside of rendering: each
 * call makes a new component, which React would mount anew.
 */
const plainText = (look: TextStyleProps) => (props: LegacyTextProps) => <StyledText {...look} {...props} />

/**
 * `weight` is taken out here and handed on as `fontFamily`; without it the text has its usual
 * face.
 */
const weightedText =
  (look: TextStyleProps, face: FontFace) =>
  ({weight = face, ...props}: WeightedTextProps) => <StyledText {...look} fontFamily={weight} {...props} />

/**
 * Looks that do not spread this, such as `Subtitle` and `Bold`, set no colour of their own.
 */
const black = {color: 'black', letterSpacing: 0} as const

export const Hero = plainText({...black, fontFamily: 'regular', fontSize: 26})
export const H1 = plainText({...black, fontFamily: 'bold', fontSize: 20, lineHeight: 26})
export const H2 = plainText({...black, fontFamily: 'bold', fontSize: 16, lineHeight: 21})
export const H3 = plainText({...black, fontFamily: 'bold', fontSize: 14, lineHeight: 19})
/**
 * The opacity fades the whole text, whatever colour a caller gives it.
 */
export const Body1 = weightedText({...black, fontSize: 14, lineHeight: 19, opacity: 0.87}, 'regular')
export const Body2 = weightedText({...black, fontSize: 12, lineHeight: 16}, 'regular')
export const Link = weightedText(
  {...black, fontSize: 12, lineHeight: 16, textDecorationLine: 'underline'},
  'bold',
)
export const InfoText = plainText({...black, fontSize: 10, lineHeight: 15.6})
export const Subtitle = plainText({fontFamily: 'regular', fontSize: 12, lineHeight: 18, letterSpacing: 0})
/**
 * Only the face is set; size and line height are left to `StyledText` and the caller.
 */
export const Bold = plainText({fontFamily: 'bold'})
export const CardNumber = plainText({fontFamily: 'regular', fontSize: 19, letterSpacing: 3.38})
export const CardName = plainText({fontFamily: 'bold', fontSize: 15, letterSpacing: 0.81})
export const Underline = plainText({textDecorationLine: 'underline'})

/** The legacy set of ready-made texts. */
export const fonts = {
  Hero,
  H1,
  H2,
  H3,
  Body1,
  Body2,
  Link,
  InfoText,
  Subtitle,
  Bold,
  CardNumber,
  CardName,
} as const
