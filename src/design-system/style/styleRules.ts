/*
 * Builds a table from the name of a style property to a function that makes React Native style
 * entries of its value. A rule joins a name, a reader that converts the value, and the entry to be
 * set; helpers make whole families of rules at once. One property may set several entries, as
 * `size` and the border lines do.
 */
import {fontFaces, type FontFace} from '../theme/fonts'
import {theme, type ColorName} from '../theme/theme'

export type Style = Record<string, unknown>
/** What one property sets. */
type Rule = (value: unknown) => Style
type Read = (value: unknown) => unknown

/**
 * A name that the theme lacks passes through: "zuntoYellow" becomes "#feda4a", "red" stays "red".
 */
const color: Read = (value) => theme.colors[value as ColorName] ?? value
const face: Read = (value) => fontFaces[value as FontFace] ?? value
const plain: Read = (value) => value
/**
 * "10px" becomes 10; "50%" and plain numbers stay as they are.
 */
const pixels: Read = (value) =>
  typeof value === 'string' && value.endsWith('px') ? Number.parseFloat(value) : value

/**
 * The target differs from the name only for aliases, such as `bg`, which sets `backgroundColor`.
 */
const rule = (name: string, read: Read, target = name): [string, Rule] => [
  name,
  (value) => ({[target]: read(value)}),
]

/**
 * Names are parted by exactly one space. Lists joined with `+` need that space at the seam, or two
 * names would melt into one.
 */
const rules = (read: Read, names: string) => names.split(' ').map((name) => rule(name, read))

/**
 * The columns are the short letter, the word in the long name and React Native's word: `mx` and
 * `marginX` both set `marginHorizontal`. The empty row gives `m` and `margin`.
 */
const SIDES = [
  ['', '', ''],
  ['t', 'Top', 'Top'],
  ['r', 'Right', 'Right'],
  ['b', 'Bottom', 'Bottom'],
  ['l', 'Left', 'Left'],
  ['x', 'X', 'Horizontal'],
  ['y', 'Y', 'Vertical'],
]

const space = (short: string, long: string) =>
  SIDES.flatMap(([letter, word, side]) => [
    rule(short + letter, pixels, long + side),
    rule(long + word, pixels, long + side),
  ])

/** A whole line, "1px solid black20", or its width alone. */
const line = (name: string): [string, Rule] => [
  name,
  (value) => {
    // A colour may hold spaces itself: "2px dashed rgba(0, 0, 0, 0.5)" leaves four pieces after
    // the style, which are joined again below.
    const [width, style, ...words] = String(value).split(' ')
    // "none" is not a number, so its width becomes 0, and without a second word neither style nor
    // colour is set. The style has no side of its own: a line for one side sets `borderStyle` for
    // the whole view.
    return {
      [`${name}Width`]: Number.parseFloat(width) || 0,
      ...(style && {borderStyle: style, [`${name}Color`]: color(words.join(' '))}),
    }
  },
]

/** Every style property of the kit. */
export const STYLE_RULES: ReadonlyMap<string, Rule> = new Map<string, Rule>([
  ...space('m', 'margin'),
  ...space('p', 'padding'),
  rule('bg', color, 'backgroundColor'),
  rule('fontFamily', face),
  ['size', (value) => ({width: pixels(value), height: pixels(value)})],
  ...['border', 'borderTop', 'borderRight', 'borderBottom', 'borderLeft'].map(line),
  ...rules(
    color,
    'color backgroundColor borderColor borderTopColor borderRightColor borderBottomColor borderLeftColor',
  ),
  ...rules(
    pixels,
    'width height minWidth minHeight maxWidth maxHeight top right bottom left fontSize lineHeight letterSpacing gap ' +
      'borderWidth borderTopWidth borderRightWidth borderBottomWidth borderLeftWidth ' +
      'borderRadius borderTopLeftRadius borderTopRightRadius borderBottomLeftRadius borderBottomRightRadius',
  ),
  ...rules(
    plain,
    'opacity overflow display flex flexDirection flexWrap flexGrow flexShrink flexBasis alignItems alignContent ' +
      'alignSelf justifyContent order borderStyle position zIndex fontWeight textAlign fontStyle textTransform ' +
      'textDecorationLine',
  ),
])
