/*
 * Serves the browser build out of the dist folder. serveWebBuild first tries the path as a file;
 * when there is none, a path with an extension gets a 404 and any other gets the application's
 * page. That page is put together anew for each request, because its settings, clock, phone bars
 * and push script depend on the world.
 */
import {readFile} from 'node:fs/promises'
import {extname, join, sep} from 'node:path'
import {Answer, page as htmlPage} from '../calls/calls'
import {phoneBars} from '../pages/phone'
import {phoneOf} from '../phones'
import type {World} from '../worlds/World'
import {clockScript} from './clock'
import {pushScript} from './push'
import {pageSettings, settingsElement} from './settings'

const DIST = join(__dirname, '../../dist')

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
}

/**
 * The empty head gives servePage a place for its insertions even without a build.
 */
const NO_BUILD =
  '<head></head><h1>Zunto</h1><p>The browser build is missing. Run <code>npm run web:build</code>.</p>'

const readFileOf = async (path: string) => {
  const file = join(DIST, decodeURIComponent(path))
  // By now join has resolved any "..", so the test sees the final place, and the separator keeps
  // out a neighbour such as "dist-old". Paths without an extension aren't read at all.
  if (!file.startsWith(DIST + sep) || !extname(file)) return undefined
  return readFile(file).catch(() => undefined)
}

/** The application's page, with its settings inside. */
const servePage = async (world: World, origin: string) => {
  const page = (await readFileOf('index.html'))?.toString('utf8') ?? NO_BUILD
  const phone = phoneOf(world)
  const head = [
    settingsElement(pageSettings(world, origin)),
    clockScript(Math.round(world.clockOffset)),
    phone ? phoneBars(phone) : '',
    world.hasPushes ? pushScript(world.news) : '',
  ]
  // The lookahead inserts before "</head>" without consuming it. The replacement is a function
  // because a plain string would have "$&" inside a setting read as a pattern.
  return htmlPage(page.replace(/(?=<\/head>)/, () => head.join('')))
}

/** Files of the browser build; every other address is one of the application's own. */
export const serveWebBuild = async (world: World, origin: string, path: string) => {
  const file = path === '/index.html' ? undefined : await readFileOf(path)
  if (file) {
    const type = TYPES[extname(path)] ?? 'application/octet-stream'
    // The bundler puts a hash of the content into these names.
    const caching = path.startsWith('/_expo/') ? 'public, max-age=31536000, immutable' : 'no-cache'
    return new Answer(200, file, {'content-type': type, 'cache-control': caching})
  }
  // A missing script has to fail visibly instead of receiving HTML, while "/signin" goes on to the
  // page.
  if (extname(path)) return new Answer(404)
  return servePage(world, origin)
}
