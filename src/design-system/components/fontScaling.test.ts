import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'

const SOURCES = join(__dirname, '../..')

/** The names under which a file draws the platform's own texts, which follow the phone's font size unless told not to. */
const nativeTexts = (source: string) => {
  const [, imported = ''] = /import \{([^}]*)\} from 'react-native'/.exec(source) ?? []
  const names = [...imported.matchAll(/(?<!type )\b(?:Text|TextInput)\b(?: as (\w+))?/g)]
  return [...names.map(([name, alias]) => alias ?? name), 'Animated.Text']
}

test('every text of the platform’s own says whether it follows the phone’s font size', () => {
  const files = readdirSync(SOURCES, {recursive: true, encoding: 'utf8'})
  const forgetful = files
    .filter((file) => file.endsWith('.tsx') && !/\.(test|stories)\.tsx$/.test(file))
    .filter((file) => {
      const source = readFileSync(join(SOURCES, file), 'utf8')
      const drawn = nativeTexts(source).flatMap((name) =>
        source.split(new RegExp(`(?<!\\w)<${name}[\\s>]`)).slice(1),
      )
      return drawn.length > source.split('allowFontScaling').length - 1
    })
  expect(forgetful).toEqual([])
})
