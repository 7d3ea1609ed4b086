// Compares 1,000 rows drawn with the kit's style properties to the same rows with plain styles.
import {readFileSync} from 'node:fs'
import {createRequire} from 'node:module'
import {join} from 'node:path'
import {chromium} from '@playwright/test'
import {build} from 'esbuild'
import {installBrowser, root} from './install.mjs'

/**
 * An ES module has no require of its own; this one finds react-native-web's file and loads Babel.
 */
const require = createRequire(import.meta.url)
const MOST = 4 / 3

/** The application's own code goes through the compiler that its builds use. */
const asInTheApplication = {
  name: 'as in the application',
  setup({onLoad, onResolve}) {
    onResolve({filter: /^react-native$/}, () => ({path: require.resolve('react-native-web/dist/index.js')}))
    // These modules get a namespace of their own, so the loader below answers for them with a stub
    // and no file is read.
    onResolve({filter: /^(expo-constants|react-native-safe-area-context)$/}, ({path}) => ({
      path,
      namespace: 'phone',
    }))
    onLoad({filter: /.*/, namespace: 'phone'}, () => ({
      contents: 'export const initialWindowMetrics = null; export default {}',
    }))
    onLoad({filter: /\/(src|scripts)\/.*\.tsx?$/}, ({path}) => {
      // Babel only parses the types and JSX here and leaves them in its output, which is why
      // esbuild still needs the ts or tsx loader afterwards. The project's own Babel settings are
      // ignored, so no other plugin takes part.
      const {code} = require('@babel/core').transformSync(readFileSync(path, 'utf8'), {
        filename: path,
        configFile: false,
        babelrc: false,
        parserOpts: {plugins: ['typescript', 'jsx']},
        plugins: ['babel-plugin-react-compiler'],
      })
      return {contents: code, loader: path.endsWith('x') ? 'tsx' : 'ts'}
    })
  },
}

const bundle = async () => {
  // The bundle stays in memory, as write is false. Files ending in .web come first when an import
  // has no extension, and the production setting keeps React's development checks out of the
  // times.
  const {outputFiles} = await build({
    entryPoints: [join(root, 'scripts/bench-styles.rows.tsx')],
    bundle: true,
    write: false,
    minify: true,
    jsx: 'automatic',
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js'],
    alias: {'@': join(root, 'src')},
    define: {'process.env.NODE_ENV': '"production"', __DEV__: 'false', global: 'window'},
    loader: {'.ttf': 'empty'},
    plugins: [asInTheApplication],
  })
  return outputFiles[0].text
}

/**
 * Sorts a copy. For an even count it takes the upper of the two middle values: index 20 of 40.
 */
const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)]

const browser = await chromium.launch({executablePath: installBrowser()})
const page = await browser.newPage({viewport: {width: 375, height: 812}})
await page.addScriptTag({content: await bundle()})
const rounds = await page.evaluate(() => {
  // The first rounds only warm the engine up; turns alternate, so that a busy machine slows both alike.
  const all = Array.from({length: 50}, (_, round) => {
    if (round % 2) return {plain: window.drawPlain(), kit: window.drawKit()}
    return {kit: window.drawKit(), plain: window.drawPlain()}
  })
  // Forty of the fifty rounds are left to count.
  return all.slice(10)
})
// Closed before the checks, so that the error below leaves no browser running.
await browser.close()

// Times are comparable only if both kinds fill the same space. A height of 0 would mean that
// nothing was laid out.
if (rounds.some(({kit, plain}) => kit.height !== plain.height || kit.height === 0))
  throw new Error('The two kinds of rows are not the same rows')
const kit = median(rounds.map((round) => round.kit.time))
const plain = median(rounds.map((round) => round.plain.time))
const ratio = kit / plain
console.log(`1,000 rows: kit ${kit.toFixed(1)} ms, plain ${plain.toFixed(1)} ms, ratio ${ratio.toFixed(2)}`)
// With 30 ms for plain rows, 39 ms gives 1.30 and passes, while 42 ms gives 1.40 and fails.
// Setting exitCode makes the run fail without cutting off its output.
if (ratio > MOST) {
  console.error(`The kit may take at most ${MOST.toFixed(2)} times as long.`)
  process.exitCode = 1
}
