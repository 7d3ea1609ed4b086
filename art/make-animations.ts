/*
 * Turns each scene into a JSON document and writes a TypeScript registry that imports those
 * documents on demand. Both come from the keys of scenes, so they stay in step.
 */
import {mkdirSync, rmSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {scenes} from './animations'
import {animation} from './language/motion'

/** Writes the animation documents and their registry: `npx tsx art/make-animations.ts`. */
const assets = join(__dirname, '../src/design-system/assets')
const documents = join(assets, 'animations')

// Clearing the folder first keeps documents of removed scenes from staying behind.
rmSync(documents, {recursive: true, force: true})
mkdirSync(documents, {recursive: true})
for (const [key, scene] of Object.entries(scenes))
  writeFileSync(join(documents, `${key}.json`), `${JSON.stringify(animation(scene))}\n`)

// Keys are written as bare property names, so each must be a valid identifier.
writeFileSync(
  join(assets, 'lottieAnimations.ts'),
  `/* Written by art/make-animations.ts. */

export type AnimationName = keyof typeof lottieAnimations

type Loading = Promise<{default: object}>

/** The animation documents by their keys. A page loads one when it is first played. */
export const lottieAnimations = {
${Object.keys(scenes)
  .map((key) => `  ${key}: (): Loading => import('./animations/${key}.json'),`)
  .join('\n')}
}
`,
)
