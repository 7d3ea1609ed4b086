import {join} from 'node:path'
import sharp from 'sharp'
import {at, box, picture} from './language/canvas'
import {initial} from './language/marks'
import {hues, paper} from './language/palette'

const folder = join(import.meta.dirname, '../assets')

const icon = (scale: number, background?: string) =>
  picture(
    120,
    120,
    background ? box(60, 60, 120, 120, 0, {fill: background, width: 0}) : '',
    at(60, 60, initial({fill: paper, shade: hues.yellow.light, width: 3}), {scale}),
  )

/** What the phone's home screen and the browser's tab show. */
const icons = [
  {file: 'icon', size: 1024, svg: icon(1.7, hues.yellow.base)},
  // Phones cut their own shape out of the middle two thirds.
  {file: 'adaptive-icon', size: 1024, svg: icon(1.2)},
  // Android shows its outline alone.
  {
    file: 'notification-icon',
    size: 96,
    svg: picture(120, 120, at(60, 60, initial({fill: paper, shade: paper, width: 0}), {scale: 2.2})),
  },
  {file: 'favicon', size: 96, svg: icon(2.2, hues.yellow.base)},
]

for (const {file, size, svg} of icons)
  void sharp(Buffer.from(svg), {density: 72 * (size / 120)})
    .resize(size, size)
    .png({palette: true})
    .toFile(join(folder, `${file}.png`))
