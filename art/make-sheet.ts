/*
 * Lays out pictures, drawings and lesson pictures on one labelled sheet. First lay gives each
 * piece a place and finds the sheet's height, then the pieces are rendered separately and
 * composited over a single SVG that holds all the names. Cells carry the measurements from the
 * layout to both the labels and the rendering, so a name stays under its picture.
 */
import {mkdirSync} from 'node:fs'
import {join} from 'node:path'
import sharp from 'sharp'
import {drawings} from './drawings'
import {hues, ink, paper} from './language/palette'
import {lessonPictures} from './lessons'
import {pictures} from './pictures/all'
import {sizeOf} from './pictures/frame'

const WIDTH = 1500
const GAP = 12
const LABEL = 14

/** What lies under the pieces that don't stand on white. */
const backdrops: Record<string, string> = {
  inviteKids: hues.yellow.base,
  trackSpending: hues.yellow.base,
  notifications: hues.yellow.base,
  howdoIUseMySmartCard: hues.yellow.base,
  tasksAndPayday: hues.blue.base,
  reactSpendings: hues.blue.base,
  whatIsPayDay: hues.blue.base,
  addFunds: hues.green.base,
  howDoIGetPaidForATask: hues.green.base,
  zuntoCard: hues.green.base,
  whatIsPlay: hues.pink.base,
  infoIconWhite: ink,
  correctIcon: 'rgb(0, 123, 97)',
  incorrectIcon: 'rgb(158, 51, 152)',
}

/** People are shown in a circle. */
const circled = (size: number) =>
  Buffer.from(
    `<svg width="${size}" height="${size}"><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}"/></svg>`,
  )

interface Cell {
  name: string
  svg: string
  width: number
  height: number
  left: number
  top: number
}

/** Rows of pieces, each under its name, as one SVG. */
const lay = (pieces: [string, string][], zoom: number) => {
  // The running position is shared by the steps of the map below, so the pieces have to be handled
  // in order.
  let [x, y, rowHeight] = [GAP, GAP, 0]
  const cells = pieces.map(([name, svg]): Cell => {
    const size = sizeOf(svg)
    const [width, height] = [size.width * zoom, size.height * zoom]
    // A name may be wider than its picture. Twenty letters reserve 20 * 6.2 = 124, so a picture of
    // 50 still leaves its label room.
    const cell = Math.max(width, name.length * 6.2)
    // Starts a new row once a cell would cross the right margin at 1488. After a first row 100
    // high, y goes from 12 to 12 + 100 + 14 + 12 = 138.
    if (x + cell > WIDTH - GAP) [x, y, rowHeight] = [GAP, y + rowHeight + LABEL + GAP, 0]
    const place = {name, svg, width, height, left: x, top: y}
    x += cell + GAP
    rowHeight = Math.max(rowHeight, height)
    return place
  })
  // The last row is added here, as y still points to its top. Rounding up gives the whole number
  // of pixels that the canvas needs.
  return {cells, height: Math.ceil(y + rowHeight + LABEL + GAP)}
}

/**
 * The blend dest-in keeps a picture just where the circle covers it. That circle is as high as it
 * is wide, so it suits square pictures. The lower bound of 1 is there because sharp refuses a size
 * of 0.
 */
const render = ({name, svg, width, height, left, top}: Cell, zoom: number) =>
  sharp(Buffer.from(svg), {density: 72 * zoom})
    .resize(Math.max(1, Math.round(width)), Math.max(1, Math.round(height)), {fit: 'fill'})
    .composite(/^default.*Pic/.test(name) ? [{input: circled(Math.round(width)), blend: 'dest-in'}] : [])
    .flatten({background: backdrops[name] ?? paper})
    .png()
    .toBuffer()
    .then((input) => ({input, left: Math.round(left), top: Math.round(top)}))

/**
 * The baseline lies 11 below the picture, within the 14 that the layout keeps free for it.
 */
const label = ({name, left, top, height}: Cell) =>
  `<text x="${left}" y="${top + height + 11}" font-size="9" font-family="sans-serif">${name}</text>`

/**
 * Shows every piece by its name at its real size, in `art/sheet.png`.
 * Names given as arguments are shown alone and three times as large, in `.cache/sheet.png`.
 */
const makeSheet = async (names: string[]) => {
  const isExtract = names.length > 0
  if (isExtract) mkdirSync(join(import.meta.dirname, '../.cache'), {recursive: true})
  const zoom = isExtract ? 3 : 1
  // Lists are joined here rather than objects merged, so a name found in two groups appears twice.
  const all = [...Object.entries(pictures), ...Object.entries(drawings), ...Object.entries(lessonPictures)]
  const {cells, height} = lay(isExtract ? all.filter(([name]) => names.includes(name)) : all, zoom)
  const labels = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}">${cells.map(label).join('')}</svg>`
  const pieces = await Promise.all(cells.map((cell) => render(cell, zoom)))
  await sharp({create: {width: WIDTH, height, channels: 4, background: '#f3f3f3'}})
    .composite([{input: Buffer.from(labels), left: 0, top: 0}, ...pieces])
    .png({palette: true, compressionLevel: 9})
    .toFile(join(import.meta.dirname, isExtract ? '../.cache/sheet.png' : 'sheet.png'))
}

void makeSheet(process.argv.slice(2))
