import {mkdirSync, rmSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {type Config, optimize} from 'svgo'
import {svgNames} from '../src/design-system/assets/names'
import {drawings} from './drawings'

/** Writes every drawing as a module of the application: `npx tsx art/make-drawings.ts`. */
const assets = join(__dirname, '../src/design-system/assets')
const folder = join(assets, 'drawings')

/** Everything becomes a plain list of paths, without groups. */
const config: Config = {
  multipass: true,
  floatPrecision: 2,
  plugins: [
    {
      name: 'preset-default',
      params: {
        overrides: {
          convertShapeToPath: {convertArcs: true, floatPrecision: 3},
          convertTransform: {floatPrecision: 3, degPrecision: 2, transformPrecision: 5},
          moveElemsAttrsToGroup: false,
          // Its quadratic curves stumble over letters.
          convertPathData: {convertToQ: false},
          cleanupNumericValues: {floatPrecision: 2},
        },
      },
    },
  ],
}

const attribute = (tag: string, name: string) => new RegExp(` ${name}="([^"]*)"`).exec(tag)?.[1]

/**
 * Rounding leaves the halves of a circle a little too wide and the circle bulges.
 * Radii that are a little too small are stretched to fit by whoever draws them.
 */
const withRoundCircles = (d: string) =>
  d.replace(/(?<![\d.])(\d*\.\d+|\d+)(?: |(?=\.))\1(?= 0 1 )/g, (_, text) => {
    const radius = Math.round(text * 100 - 1) / 100
    return `${radius} ${radius}`
  })

/** [path, fill, line, its width, opacity, transform]; what isn't there is 0, and left away at the end. */
const shape = (name: string, tag: string) => {
  if (!tag.startsWith('<path')) throw new Error(`${name} holds more than paths: ${tag}`)
  const number = (key: string) => Number(attribute(tag, key) ?? 0)
  const fill = attribute(tag, 'fill')
  const line = attribute(tag, 'stroke')
  const parts = [
    withRoundCircles(attribute(tag, 'd') ?? ''),
    fill === 'none' ? 0 : (fill ?? '#000'),
    line ?? 0,
    line ? number('stroke-width') || 1 : 0,
    number('opacity'),
    attribute(tag, 'transform') ?? 0,
  ]
  while (parts.at(-1) === 0) parts.pop()
  return JSON.stringify(parts)
}

/** The optimiser leaves rounded boxes as they are. */
const boxAsPath = (tag: string) => {
  const [x, y, w, h, rx] = ['x', 'y', 'width', 'height', 'rx'].map((name) => Number(attribute(tag, name)))
  const r = Math.min(rx, w / 2, h / 2)
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`
  const d = `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}z`
  return tag.replace('<rect', `<path d="${d}"`).replace(/ (x|y|width|height|rx)="[^"]*"/g, '')
}

/** Hands the places of groups down to what they hold. */
const withoutGroups = (svg: string) => {
  const places: string[] = []
  return svg.replace(/<(\/?)(\w+)([^>]*)>/g, (tag, end: string, kind: string) => {
    if (kind === 'g') {
      if (end) places.pop()
      else places.push(attribute(tag, 'transform') ?? '')
      return ''
    }
    if (kind === 'svg') return tag
    const place = [...places, attribute(tag, 'transform')].filter(Boolean).join(' ')
    const bare = (kind === 'rect' ? boxAsPath(tag) : tag).replace(/ transform="[^"]*"/, '')
    return place ? bare.replace(/<\w+/, `$& transform="${place}"`) : bare
  })
}

const moduleOf = (name: string, svg: string) => {
  const {data} = optimize(withoutGroups(svg), config)
  const [root, ...tags] = data.match(/<\w[^>]*>/g) ?? []
  const [width, height] = [attribute(svg, 'width'), attribute(svg, 'height')]
  const box = attribute(svg, 'viewBox')
  const shapes = tags.map((tag) => `  ${shape(name, tag)},`).join('\n')
  if (!root || !shapes) throw new Error(`${name} is empty`)
  return `import {drawing} from '../drawing'\n\nexport default drawing(${width}, ${height}, '${box}', [\n${shapes}\n])\n`
}

const registry = `import type {ComponentType} from 'react'
import type {DrawingProps} from './drawing'
import type {svgNames} from './names'

export type SvgName = (typeof svgNames)[number]

/** The vector drawings by their names; each is loaded when it is first asked for. Written by art/make-drawings.ts. */
export const svgIcons: Readonly<Record<SvgName, ComponentType<DrawingProps>>> = {
${svgNames.map((name) => `  get ${name}() {\n    return require('./drawings/${name}').default\n  },`).join('\n')}
}
`

rmSync(folder, {recursive: true, force: true})
mkdirSync(folder, {recursive: true})
writeFileSync(join(assets, 'svgIcons.tsx'), registry)
let size = 0
for (const name of svgNames) {
  const text = moduleOf(name, drawings[name])
  size += text.length
  writeFileSync(join(folder, `${name}.ts`), text)
}
console.log(`${svgNames.length} drawings, ${Math.round(size / 1024)} kB`)
