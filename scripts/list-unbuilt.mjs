// Prints the screens that still show "not built yet".
import {readFileSync} from 'node:fs'

const names = ['signedOutScreens', 'signedInScreens'].flatMap((registry) => {
  const source = readFileSync(new URL(`../src/navigation/registry/${registry}.ts`, import.meta.url), 'utf8')
  return [...source.matchAll(/^ {2}(\w+): unbuilt,$/gm)].map(([, name]) => name)
})
console.log(names.length ? names.join('\n') : 'Every screen is built.')
