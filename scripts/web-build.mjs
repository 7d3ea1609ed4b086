/*
 * Builds the web application into dist/ with Expo, but only if a source is newer than the last
 * build. Freshness is judged by file times alone: the time of dist/index.html stands for the whole
 * build. After an export the page is rewritten with preload links for its fonts, which also makes
 * it the last file touched. Other scripts import the build; started by itself, the script runs it
 * at once.
 */
import {spawnSync} from 'node:child_process'
import {existsSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs'
import {join, sep} from 'node:path'
import {fileURLToPath} from 'node:url'
import {fail, root, say} from './install.mjs'

/**
 * A directory's own time counts too, since removing a file changes that and no file's time.
 */
const newest = (path) => {
  const stat = statSync(path)
  if (!stat.isDirectory()) return stat.mtimeMs
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))))
}

const SOURCES = [
  'src',
  'assets',
  'public',
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
]

const isFresh = () => {
  const page = join(root, 'dist', 'index.html')
  if (!existsSync(page)) return false
  const built = statSync(page).mtimeMs
  // A source that doesn't exist is passed over; an equal time counts as stale.
  return SOURCES.every((name) => !existsSync(join(root, name)) || newest(join(root, name)) < built)
}

/** Nothing is drawn without these, and the script would ask for them only once it runs. */
const preloadFonts = () => {
  const page = join(root, 'dist/index.html')
  const links = readdirSync(join(root, 'dist/assets'), {recursive: true})
    .filter((name) => /Nunito_.*\.ttf$/.test(name))
    .map((name) => `<link rel="preload" as="font" crossorigin href="/assets/${name.replaceAll(sep, '/')}" />`)
  // $& puts the matched </title> back, so the links land right behind it.
  writeFileSync(page, readFileSync(page, 'utf8').replace('</title>', `$&${links.join('')}`))
}

/** Builds the browser application into dist/, unless nothing has changed since the last time. */
export const buildForBrowser = () => {
  if (isFresh()) return
  say('Building the application for the browser')
  const {status} = spawnSync(
    process.execPath,
    [join(root, 'node_modules/expo/bin/cli'), 'export', '-p', 'web', '--output-dir', 'dist'],
    {
      cwd: root,
      stdio: ['ignore', 'ignore', 'inherit'],
      env: {...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'},
    },
  )
  // A bundler killed by a signal has the status null, which fails here too.
  if (status !== 0) fail('The application did not build; the bundler said why above.')
  preloadFonts()
}

if (process.argv[1] === fileURLToPath(import.meta.url)) buildForBrowser()
