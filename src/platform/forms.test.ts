import {existsSync, readdirSync} from 'node:fs'
import {join} from 'node:path'

/** The bundler tries "index.ts" before "index.web.tsx": a browser would silently get the phone's form. */
test('both forms of a facility end in the same extension', () => {
  const folders = readdirSync(__dirname, {withFileTypes: true}).filter((entry) => entry.isDirectory())
  const mismatched = folders
    .map(({name}) => name)
    .filter((name) => {
      const has = (file: string) => existsSync(join(__dirname, name, file))
      return (has('index.ts') && has('index.web.tsx')) || (has('index.tsx') && has('index.web.ts'))
    })
  expect(mismatched).toEqual([])
})
