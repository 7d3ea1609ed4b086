/*
 * Renders every named picture from SVG to PNG in three densities, then writes the registry through
 * which the application requires them. Names lead the way: each one finds its SVG in pictures and
 * its file through fileOf, and the registry uses the same fileOf, so both agree on the path.
 */
import {writeFileSync} from 'node:fs'
import {join} from 'node:path'
import sharp from 'sharp'
import type {ImageName} from '../src/design-system/assets/images'
import {imageNames} from '../src/design-system/assets/names'
import {pictures} from './pictures/all'
import {fileOf} from './pictures/files'
import {sizeOf} from './pictures/frame'

const root = join(import.meta.dirname, '..')

/** One file for each density of screens. */
const render = async (name: ImageName) => {
  const svg = pictures[name]
  const {width, height} = sizeOf(svg)
  for (const density of [1, 2, 3]) {
    const suffix = density === 1 ? '' : `@${density}x`
    // An SVG unit is one pixel at density 72, so raising it draws sharp shapes instead of
    // enlarging pixels. Sizes may be fractions: a picture of 79.5 by 52.1 becomes 159 by 104 at
    // density 2.
    await sharp(Buffer.from(svg), {density: 72 * density})
      .resize(Math.round(width * density), Math.round(height * density), {fit: 'fill'})
      .png({palette: true, quality: 90, effort: 10, compressionLevel: 9})
      .toFile(join(root, 'assets/images', `${fileOf(name)}${suffix}.png`))
  }
}

const registry = `import type {ImageSourcePropType} from 'react-native'
import {atScreenDensity} from '@/platform/pictures'
import type {imageNames} from './names'

// Written by \`npm run art\`.

export type ImageName = (typeof imageNames)[number]

/** A phone learns of a picture when it is first shown. */
const files: Record<ImageName, ImageSourcePropType> = {
${imageNames.map((name) => `  get ${name}() {\n    return require('../../../assets/images/${fileOf(name)}.png')\n  },`).join('\n')}
}

/** The pictures by their keys. */
export const images = atScreenDensity(files)

/** The picture of a task, by its category. */
export const getTaskIconNew = (taskType?: string): ImageSourcePropType | undefined =>
  taskType ? images[\`\${taskType}_NEW\` as ImageName] : undefined
`

const makePictures = async () => {
  await Promise.all(imageNames.map(render))
  // Written after all renders have succeeded; a failing picture leaves the old registry in place.
  writeFileSync(join(root, 'src/design-system/assets/images.ts'), registry)
}

void makePictures()
