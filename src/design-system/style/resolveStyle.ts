import {fontFaces, type FontFace} from '../theme/fonts'
import {theme, type ColorName} from '../theme/theme'
import {STYLE_RULES} from './styleProps'

type Style = Record<string, unknown>

export const resolveColor = (color: string) => theme.colors[color as ColorName] ?? color

const inPixels = (value: unknown) =>
  typeof value === 'string' && value.endsWith('px') ? Number.parseFloat(value) : value

/**
 * Parts a view's properties into its style and the rest, in one walk: this runs for every view of every screen.
 * The given style comes first, so that properties override it.
 */
export const resolveStyle = <Props extends object>(props: Props, base?: object) => {
  const style: Style = base ? {...base} : {}
  const rest: Style = {}
  for (const name in props) {
    const value = props[name] as unknown
    const rule = STYLE_RULES.get(name)
    if (rule === undefined) rest[name] = value
    else if (value !== undefined) {
      const [target, resolve] = rule
      if (resolve === 'plain') style[target] = value
      else if (resolve === 'pixels') style[target] = inPixels(value)
      else if (resolve === 'color') style[target] = resolveColor(value as string)
      else style[target] = fontFaces[value as FontFace] ?? value
    }
  }
  return {style, rest}
}
