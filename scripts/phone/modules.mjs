import {readFileSync} from 'node:fs'
import {originalPositionFor, TraceMap} from '@jridgewell/trace-mapping'

/** Runs before the bundle, in the engine: notes how long each module takes, with and without what it pulls in. */
const notes = () => {
  const open = []
  const found = (globalThis.loadedModules = {})
  const timed = (load, id) =>
    function () {
      const begun = Date.now()
      const own = {inner: 0}
      open.push(own)
      try {
        return load.apply(this, arguments)
      } finally {
        open.pop()
        const whole = Date.now() - begun
        if (open.length) open[open.length - 1].inner += whole
        found[id] = {whole, alone: whole - own.inner}
      }
    }
  let define
  Object.defineProperty(globalThis, '__d', {
    configurable: true,
    get: () => define,
    set: (original) => {
      define = (load, id, dependencies) => original(timed(load, id), id, dependencies)
    },
  })
}

/** The file that each module of a bundle comes from, by the module's number. */
const namesOf = (source, map) => {
  const trace = new TraceMap(readFileSync(map, 'utf8'))
  const names = {}
  let first = 0
  source.split('\n').forEach((line, index, lines) => {
    if (line.startsWith('__d(')) first = index
    const id = /^},(\d+),\[/.exec(line)?.[1]
    for (let at = first; id && at <= index && !names[id]; at += 1)
      names[id] = originalPositionFor(trace, {
        line: at + 1,
        column: lines[at].search(/\S|$/),
      }).source?.replace(/^.*?(?=node_modules\/|src\/|index\.ts)/, '')
  })
  return names
}

const packageOf = (path) =>
  /^node_modules\/((@[^/]+\/)?[^/]+)/.exec(path)?.[1] ?? path.split('/').slice(0, 3).join('/')

/** The engine's clock counts whole milliseconds, of which most modules take a fraction. */
const RUNS = 100

/** Prints by package, and for the heaviest modules, what loading them costs. */
export const listModules = ({source, map, measure}) => {
  const start = measure(`(${notes})()`)
  const timeOf = (run) => Object.values(run).reduce((sum, {alone}) => sum + alone, 0)
  // Without the runs in which the machine did something else.
  const runs = Array.from({length: RUNS}, start)
    .sort((a, b) => timeOf(a) - timeOf(b))
    .slice(0, RUNS * 0.9)
  const names = namesOf(source, map)
  const sum = (id, part) => runs.reduce((time, run) => time + run[id][part], 0)
  const modules = Object.keys(runs[0]).map((id) => ({
    name: names[id] ?? id,
    whole: sum(id, 'whole'),
    alone: sum(id, 'alone'),
  }))
  const total = modules.reduce((time, {alone}) => time + alone, 0)
  const share = (time) => `${((100 * time) / total).toFixed(1).padStart(5)} %`
  const groups = {}
  for (const {name, alone} of modules) groups[packageOf(name)] = (groups[packageOf(name)] ?? 0) + alone
  console.log(`\nLoading ${modules.length} modules, by package:`)
  for (const [name, time] of Object.entries(groups)
    .sort((a, b) => b[1] - a[1])
    .slice(0, 25))
    console.log(`${share(time)}  ${name}`)
  console.log('\nThe heaviest, with all that they pull in, and alone:')
  for (const {name, whole, alone} of modules.sort((a, b) => b.whole - a.whole).slice(0, 40))
    console.log(`${share(whole)} ${share(alone)}  ${name}`)
}
