/*
 * Builds a contact sheet of animations by playing them in a headless browser and taking a
 * screenshot. The scenes are converted to documents here, handed to the page as plain data, and
 * drawn there by lottie-web, one row per key. The player's script has to be in the page before the
 * rows are built, and the rows before the screenshot.
 */
import {join} from 'node:path'
import {chromium} from '@playwright/test'
import sharp from 'sharp'
import {installBrowser} from '../scripts/install.mjs'
import {scenes} from './animations'
import {animation} from './language/motion'
import {hues, ink} from './language/palette'

/**
 * Shows every animation by its key as a row of moments, drawn by the browser's player, in
 * `art/motion-sheet.png`. Keys given as arguments are shown alone, in `.cache/motion-sheet.png`.
 */
const MOMENTS = 11
const SIZE = 110
const GAP = 6
const LABEL = 18

const backdrops: Record<string, string> = {
  roundLoaderCheckWhite: ink,
  roundLoaderFailWhite: ink,
  playComingSoon: '#ededed',
  spinner: hues.grey.shade,
}

const root = join(import.meta.dirname, '..')
const chosen = process.argv.slice(2)
/**
 * Keys that match no scene are dropped silently, and without arguments the filter lets everything
 * through.
 */
const rows = Object.entries(scenes)
  .filter(([key]) => !chosen.length || chosen.includes(key))
  .map(([key, scene]) => ({key, document: animation(scene), backdrop: backdrops[key] ?? '#ffffff'}))

interface Player {
  totalFrames: number
  goToAndStop(frame: number, isFrame: boolean): void
}

const main = async () => {
  const browser = await chromium.launch({executablePath: installBrowser()})
  // The screenshot covers just the viewport, so it has to hold all rows. Its width, 11 * (110 + 6)
  // + 6 = 1282, fits eleven boxes, ten gaps and both margins exactly; anything narrower would wrap
  // the last box.
  const page = await browser.newPage({
    viewport: {width: MOMENTS * (SIZE + GAP) + GAP, height: rows.length * (SIZE + LABEL + GAP) + GAP},
  })
  await page.setContent(`<style>
  body {margin: ${GAP}px; font: 12px sans-serif}
  section {display: flex; flex-wrap: wrap; gap: 0 ${GAP}px; margin-bottom: ${GAP}px}
  h2 {flex: 100%; margin: 0; font: inherit; line-height: ${LABEL}px}
  div {width: ${SIZE}px; height: ${SIZE}px; box-shadow: 0 0 0 1px #eee}
</style>`)
  await page.addScriptTag({path: join(root, 'node_modules/lottie-web/build/player/lottie_light.js')})
  // This function runs inside the page and can't see the constants of this module, which is why
  // the rows and the number of moments are passed in.
  await page.evaluate(
    ({rows, moments}) => {
      const {lottie} = window as unknown as {lottie: {loadAnimation(options: object): Player}}
      for (const {key, document: animationData, backdrop} of rows) {
        const row = document.createElement('section')
        row.innerHTML = `<h2>${key}</h2>`
        document.body.append(row)
        for (let i = 0; i < moments; i++) {
          const container = document.createElement('div')
          container.style.background = backdrop
          row.append(container)
          const options = {container, renderer: 'svg', autoplay: false, loop: false}
          // The player changes the data it's given, so each box gets a copy of its own.
          const player = lottie.loadAnimation({...options, animationData: structuredClone(animationData)})
          // Spreads the moments from the first frame to the last: with 61 frames, i = 0, 5 and 10
          // show frames 0, 30 and 60.
          player.goToAndStop((i / (moments - 1)) * (player.totalFrames - 1), true)
        }
      }
    },
    {rows, moments: MOMENTS},
  )
  const picture = chosen.length ? '.cache/motion-sheet.png' : 'art/motion-sheet.png'
  await sharp(await page.screenshot())
    .png({palette: true, colours: 64})
    .toFile(join(root, picture))
  await browser.close()
}

void main()
