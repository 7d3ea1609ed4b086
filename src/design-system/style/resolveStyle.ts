import {StyleSheet} from 'react-native'
import {STYLE_RULES, type Style} from './styleRules'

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
