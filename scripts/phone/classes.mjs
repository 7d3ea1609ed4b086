// Generates the file in which an iPhone build names the Swift class of every native module, and fails when a name
// stands there twice: Swift can't tell two packages' classes apart in it, so nothing would compile.
import {execFileSync} from 'node:child_process'
import {mkdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {fail, root} from '../install.mjs'

const autolink = (...args) =>
  execFileSync(
    process.execPath,
    [join(root, 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js'), ...args],
    {cwd: root, encoding: 'utf8', maxBuffer: 2 ** 28},
  )

const room = join(root, '.cache')
const provider = join(room, 'ExpoModulesProvider.swift')
mkdirSync(room, {recursive: true})
const {modules} = JSON.parse(autolink('resolve', '--platform', 'apple', '--json'))
const packages = modules.map(({packageName}) => packageName)
autolink('generate-modules-provider', '--platform', 'apple', '--target', provider, '--packages', ...packages)

// A release build has its own list of the same classes.
const source = readFileSync(provider, 'utf8').replace(/#else[^]*?#endif/g, '')
const classes = [...source.matchAll(/\b(\w+)\.self\b/g)].map(([, name]) => name)
const doubled = classes.filter((name, index) => classes.indexOf(name) !== index)
if (!classes.includes('ZuntoNativeModule')) fail('The generated file names no class of our own.')
if (doubled.length) fail(`Two native modules have a Swift class of the same name: ${doubled.join(', ')}`)
console.log(`${classes.length} Swift classes, each with a name of its own`)

// An Android build finds it by its file's name. Without it, a payment can go out twice.
if (!autolink('resolve', '--platform', 'android', '--json').includes('.ZuntoNativePackage"'))
  fail('An Android build would leave out ZuntoNativePackage.')
