import {mkdirSync, rmSync} from 'node:fs'
import {join} from 'node:path'
import sharp from 'sharp'
import {lessonPictures} from './lessons'

const folder = join(import.meta.dirname, '../sandbox/content/pictures')

/** One file each, fine enough for every screen: nobody asks the content service for a density. */
const makeLessons = async () => {
  rmSync(folder, {recursive: true, force: true})
  mkdirSync(folder)
  await Promise.all(
    Object.entries(lessonPictures).map(([name, svg]) =>
      sharp(Buffer.from(svg), {density: 72 * 3})
        .png({palette: true, quality: 90, effort: 10, compressionLevel: 9})
        .toFile(join(folder, `${name}.png`)),
    ),
  )
}

void makeLessons()
