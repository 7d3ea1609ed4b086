import type {TextStyle, ViewStyle} from 'react-native'
import type {FontFace} from '../theme/fonts'
import type {TextVariant} from '../theme/textVariants'
import type {Color} from '../theme/theme'

type Pixels = number | `${number}px` | `${number}%` | 'auto'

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

type ColorKey =
  | 'backgroundColor'
  | 'bg'
  | 'borderColor'
  | 'borderTopColor'
  | 'borderRightColor'
  | 'borderBottomColor'
  | 'borderLeftColor'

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
export type BoxStyleProps = {[Key in SpaceKey]?: Pixels} & {[Key in ColorKey]?: Color} & Pick<
    ViewStyle,
    PlainKey
  >

type TextKey =
  | 'fontSize'
  | 'lineHeight'
  | 'letterSpacing'
  | 'textAlign'
  | 'fontStyle'
  | 'textTransform'
  | 'textDecorationLine'

export type TextStyleProps = BoxStyleProps &
  Pick<TextStyle, TextKey> & {color?: Color; fontFamily?: FontFace; variant?: TextVariant}

type Resolve = 'plain' | 'pixels' | 'color' | 'face'
type Rule = readonly [target: string, resolve: Resolve]

const pixels = (names: Record<string, string>) =>
  Object.entries(names).map(([name, target]): [string, Rule] => [name, [target, 'pixels']])

const space = (short: string, long: string) =>
  pixels({
    [short]: long,
    [`${short}t`]: `${long}Top`,
    [`${short}r`]: `${long}Right`,
    [`${short}b`]: `${long}Bottom`,
    [`${short}l`]: `${long}Left`,
    [`${short}x`]: `${long}Horizontal`,
    [`${short}y`]: `${long}Vertical`,
    [long]: long,
    [`${long}Top`]: `${long}Top`,
    [`${long}Right`]: `${long}Right`,
    [`${long}Bottom`]: `${long}Bottom`,
    [`${long}Left`]: `${long}Left`,
    [`${long}X`]: `${long}Horizontal`,
    [`${long}Y`]: `${long}Vertical`,
  })

const same = (resolve: Resolve, names: string) =>
  names.split(' ').map((name): [string, Rule] => [name, [name, resolve]])

/** Every style property: the style that it sets, and how its value is read. */
export const STYLE_RULES: ReadonlyMap<string, Rule> = new Map<string, Rule>([
  ...space('m', 'margin'),
  ...space('p', 'padding'),
  ['bg', ['backgroundColor', 'color']],
  ['fontFamily', ['fontFamily', 'face']],
  ...same(
    'color',
    'color backgroundColor borderColor borderTopColor borderRightColor borderBottomColor borderLeftColor',
  ),
  ...same(
    'pixels',
    'width height minWidth minHeight maxWidth maxHeight top right bottom left fontSize lineHeight gap ' +
      'borderWidth borderTopWidth borderRightWidth borderBottomWidth borderLeftWidth ' +
      'borderRadius borderTopLeftRadius borderTopRightRadius borderBottomLeftRadius borderBottomRightRadius',
  ),
  ...same(
    'plain',
    'opacity overflow display flex flexDirection flexWrap flexGrow flexShrink flexBasis alignItems alignContent ' +
      'alignSelf justifyContent borderStyle position zIndex letterSpacing textAlign fontStyle textTransform ' +
      'textDecorationLine',
  ),
])
