import {StyleSheet} from 'react-native'
import {fontFaces, type FontFace} from '../theme/fonts'
import {theme, type ColorName} from '../theme/theme'

type Style = Record<string, unknown>
/** What one property sets. */
type Rule = (value: unknown) => Style
type Read = (value: unknown) => unknown

const color: Read = (value) => theme.colors[value as ColorName] ?? value
const face: Read = (value) => fontFaces[value as FontFace] ?? value
const plain: Read = (value) => value
const pixels: Read = (value) =>
  typeof value === 'string' && value.endsWith('px') ? Number.parseFloat(value) : value

const rule = (name: string, read: Read, target = name): [string, Rule] => [
  name,
  (value) => ({[target]: read(value)}),
]

const rules = (read: Read, names: string) => names.split(' ').map((name) => rule(name, read))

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
    const [width, style, ...words] = String(value).split(' ')
    return {
      [`${name}Width`]: Number.parseFloat(width) || 0,
      ...(style && {borderStyle: style, [`${name}Color`]: color(words.join(' '))}),
    }
  },
]

/** Every style property of the kit. */
const STYLE_RULES: ReadonlyMap<string, Rule> = new Map<string, Rule>([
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

const makeStyle = (props: Style, base?: object) => {
  const style: Style = {...base}
  for (const name in props)
    if (props[name] !== undefined) Object.assign(style, STYLE_RULES.get(name)?.(props[name]))
  return style
}

/** Far more than the screens have; sizes that follow a measurement must not pile up for ever. */
const MOST_KEPT = 3000
const kept = new Map<string, Style>()
const baseKeys = new Map<object | undefined, string>()

const keyOf = (base?: object) => {
  const known = baseKeys.get(base)
  if (known !== undefined) return known
  const key = String(baseKeys.size)
  baseKeys.set(base, key)
  return key
}

/**
 * Parts a view's properties into its style and the rest. The given base comes first, so that properties override it.
 * This runs for every view of every screen: views with equal properties share one registered style, which a browser
 * draws by its class.
 */
export const resolveStyle = <Props extends object>(props: Props, base?: object) => {
  const rest: Style = {}
  let key = keyOf(base)
  let isKeepable = true
  for (const name in props) {
    const value = props[name] as unknown
    if (!STYLE_RULES.has(name)) rest[name] = value
    else if (typeof value === 'object') isKeepable = false
    else if (value !== undefined) key += `;${name}:${value as string}`
  }
  let style = isKeepable ? kept.get(key) : undefined
  if (!style) {
    style = makeStyle(props as Style, base)
    if (isKeepable && kept.size < MOST_KEPT) {
      style = StyleSheet.create({style}).style as Style
      kept.set(key, style)
    }
  }
  return {style, rest}
}
