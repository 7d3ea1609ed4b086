/*
 * Types the style properties that views and texts accept, as groups of keys joined into one type
 * for boxes and a wider one for texts. Nothing here runs: a name added here also needs a rule in
 * the resolver, or it is handed on as an ordinary property instead of becoming style.
 */
import type {TextStyle, ViewStyle} from 'react-native'
import type {FontFace} from '../theme/fonts'
import type {TextVariant} from '../theme/textVariants'
import type {Color} from '../theme/theme'

/**
 * "10px" is turned into the number 10, while percentages and "auto" reach the style as they are.
 */
type Pixels = number | `${number}px` | `${number}%` | 'auto'
/** Its width alone, or the whole line: "1px solid black20". */
type Line = number | `${number}px` | `${number}px ${'solid' | 'dashed' | 'dotted'} ${string}` | 'none'

/**
 * Short and long names set the same thing: `px`, `paddingX` both become `paddingHorizontal`. If a
 * view gets both, the one written later wins.
 */
type SpaceKey =
  | 'm'
  | 'mt'
  | 'mr'
  | 'mb'
  | 'ml'
  | 'mx'
  | 'my'
  | 'margin'
  | 'marginTop'
  | 'marginRight'
  | 'marginBottom'
  | 'marginLeft'
  | 'marginX'
  | 'marginY'
  | 'p'
  | 'pt'
  | 'pr'
  | 'pb'
  | 'pl'
  | 'px'
  | 'py'
  | 'padding'
  | 'paddingTop'
  | 'paddingRight'
  | 'paddingBottom'
  | 'paddingLeft'
  | 'paddingX'
  | 'paddingY'

/**
 * These are kept out of the keys picked from `ViewStyle` so that they can take names of the
 * theme's colours.
 */
type ColorKey =
  | 'backgroundColor'
  | 'bg'
  | 'borderColor'
  | 'borderTopColor'
  | 'borderRightColor'
  | 'borderBottomColor'
  | 'borderLeftColor'

type LineKey = 'border' | 'borderTop' | 'borderRight' | 'borderBottom' | 'borderLeft'

/**
 * Their value types are React Native's own, so "10px" is not among them for `width`, though it is
 * for `size`.
 */
type PlainKey =
  | 'opacity'
  | 'overflow'
  | 'display'
  | 'width'
  | 'height'
  | 'minWidth'
  | 'minHeight'
  | 'maxWidth'
  | 'maxHeight'
  | 'flex'
  | 'flexDirection'
  | 'flexWrap'
  | 'flexGrow'
  | 'flexShrink'
  | 'flexBasis'
  | 'alignItems'
  | 'alignContent'
  | 'alignSelf'
  | 'justifyContent'
  | 'gap'
  | 'borderWidth'
  | 'borderStyle'
  | 'borderRadius'
  | 'borderTopWidth'
  | 'borderRightWidth'
  | 'borderBottomWidth'
  | 'borderLeftWidth'
  | 'borderTopLeftRadius'
  | 'borderTopRightRadius'
  | 'borderBottomLeftRadius'
  | 'borderBottomRightRadius'
  | 'position'
  | 'zIndex'
  | 'top'
  | 'right'
  | 'bottom'
  | 'left'

/** Style properties that every view of the kit takes beside its own. */
export type BoxStyleProps = {[Key in SpaceKey]?: Pixels} & {[Key in ColorKey]?: Color} & {
  [Key in LineKey]?: Line
} & Pick<ViewStyle, PlainKey> & {
    /** Width and height at once. */
    size?: Pixels
    /** In a browser only: phones draw views in the order of their elements. */
    order?: number
  }

type TextKey =
  | 'fontSize'
  | 'fontWeight'
  | 'lineHeight'
  | 'letterSpacing'
  | 'textAlign'
  | 'fontStyle'
  | 'textTransform'
  | 'textDecorationLine'

/**
 * `variant` has no style rule: the resolver returns it among the rest, so a text has to handle it
 * itself.
 */
export type TextStyleProps = BoxStyleProps &
  Pick<TextStyle, TextKey> & {color?: Color; fontFamily?: FontFace; variant?: TextVariant}
