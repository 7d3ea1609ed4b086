// Prints the screens that still show "not built yet".
import {readFileSync} from 'node:fs'

const registry = readFileSync(
  new URL('../src/navigation/registry/ScreenRegistry.ts', import.meta.url),
  'utf8',
)
const names = [...registry.matchAll(/^ {2}(\w+): unbuilt,$/gm)].map(([, name]) => name)
console.log(names.length ? names.join('\n') : 'Every screen is built.')
