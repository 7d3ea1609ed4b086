/*
 * Splits a component's props into a style object and the rest. PLAIN names are copied as they are,
 * while the short spacing names expand into margin and padding per side.
 */
import type {TextStyle} from 'react-native'

/**
 * Keyed by what follows the m or p; a bare m means all four sides.
 */
const SIDES = {
  '': ['Top', 'Right', 'Bottom', 'Left'],
  x: ['Left', 'Right'],
  y: ['Top', 'Bottom'],
  t: ['Top'],
  b: ['Bottom'],
  l: ['Left'],
}

/** What is said of fewer sides comes later and wins. */
const SPACES = ['m', 'mx', 'my', 'mt', 'mb', 'ml', 'px', 'py', 'pt', 'pb'] as const

const PLAIN = [
  'fontSize',
  'lineHeight',
  'textAlign',
  'opacity',
  'height',
  'minHeight',
  'position',
  'zIndex',
  'left',
  'right',
  'justifyContent',
  'borderRadius',
] as const

type PlainName = (typeof PLAIN)[number]
type SpaceProps = {[Name in (typeof SPACES)[number]]?: number | string}

export type StyleProps<Plain extends PlainName> = Pick<TextStyle, Plain> & SpaceProps

/** Parts the properties that lay an element out from the others. */
export const takeStyle = <Props extends StyleProps<PlainName>>(props: Props) => {
  const style: Record<string, unknown> = {}
  // A copy, since the deletes below must not touch the caller's props.
  const rest = {...props}
  for (const name of PLAIN) {
    if (props[name] !== undefined) style[name] = props[name]
    delete rest[name]
  }
  for (const name of SPACES) {
    const value = props[name]
    delete rest[name]
    if (value === undefined) continue
    const kind = name.startsWith('m') ? 'margin' : 'padding'
    // {mx: 4, ml: 8} first sets marginLeft and marginRight to 4, then marginLeft to 8.
    for (const side of SIDES[name.slice(1) as keyof typeof SIDES])
      style[kind + side] = Number.parseFloat(String(value))
  }
  return {style, rest: rest as Omit<Props, keyof StyleProps<PlainName>>}
}
