/*
 * Checks the animation documents as data, without playing them. documentOf loads one by its key,
 * tracksIn gathers its keyframed properties at any depth, and seen makes rotations comparable. The
 * tests build on these to check size and layer types, that looping documents close, and that the
 * round loaders have a closed part to wait in.
 */
import {LOOP_BACK_POINT} from '../components/spinnerTiming'
import {type AnimationName, lottieAnimations} from './lottieAnimations'

interface Key {
  t: number
  s: number[]
  h?: 1
}
interface Layer {
  ty: number
  ks: Record<string, object>
  shapes?: object[]
}
interface Document {
  fr: number
  op: number
  layers: Layer[]
}

const names = Object.keys(lottieAnimations) as AnimationName[]
const documentOf = (name: AnimationName): Document => require(`./animations/${name}.json`)

/** Every value that moves, wherever it stands in the document. */
const tracksIn = (value: unknown, name = ''): {name: string; keys: Key[]}[] => {
  if (typeof value !== 'object' || value === null) return []
  const {a, k} = value as {a?: number; k?: Key[]}
  // In a Lottie document, a is 1 when k holds keyframes. The name kept is that of the enclosing
  // property, such as r for a rotation.
  if (a === 1 && k) return [{name, keys: k}]
  return Object.entries(value).flatMap(([key, inner]) => tracksIn(inner, key))
}

/** Whole turns look alike. */
const seen = (name: string, {s}: Key) => s.map((value) => (name === 'r' ? value % 360 : value))

const playedOnce: AnimationName[] = [
  'uhoh',
  'brokenZ',
  'idvLoader',
  'roundLoaderCheck',
  'roundLoaderFail',
  'roundLoaderCheckWhite',
  'roundLoaderFailWhite',
  'checkMark',
  'fingerprint',
  'facialrecognition',
  'gift',
]

test.each(names)('%s is small and made of what every player draws', (name) => {
  const {layers} = documentOf(name)
  expect(JSON.stringify(documentOf(name)).length).toBeLessThan(60_000)
  const text = JSON.stringify(layers)
  // Type 4 is a shape layer and 3 a null layer that only carries others; an image or text layer
  // would make the two sets differ.
  expect(new Set(layers.map(({ty}) => ty))).toEqual(new Set(text.includes('"ty":3') ? [3, 4] : [4]))
  expect(text).not.toContain('null')
  expect(layers.some(({shapes}) => shapes?.length)).toBe(true)
})

test.each(names.filter((name) => !playedOnce.includes(name)))('%s ends as it began', (name) => {
  // A rotation from 0 to 360 counts as closed, because 360 % 360 is 0; the same step in another
  // property fails.
  for (const track of tracksIn(documentOf(name).layers))
    expect(seen(track.name, track.keys.at(-1)!)).toEqual(seen(track.name, track.keys[0]!))
})

// The dot asks for at least one more character, so roundLoader itself is left out and only its
// variants with an outcome are tested.
test.each(names.filter((name) => /^roundLoader./.test(name)))(
  '%s waits in a closed loop before it shows how it went',
  (name) => {
    const {op, layers} = documentOf(name)
    // The share of the length becomes a frame number: an op of 120 and a share of 0.5 would give
    // frame 60.
    const back = op * LOOP_BACK_POINT
    const moving = tracksIn(layers).map((track) => ({
      ...track,
      start: track.keys[0]!,
      end: track.keys.findLast(({t}) => t <= back)!,
      next: track.keys.find(({t}) => t > back),
    }))
    // Without this a document that stands still until the loop point would pass the checks below.
    expect(moving.some(({end, start}) => end !== start)).toBe(true)
    for (const {name: property, start, end, next} of moving) {
      expect(seen(property, end)).toEqual(seen(property, start))
      // Between two keys a value is on its way, unless it is held or both are alike.
      if (end.t < back && !end.h && next) expect(next.s).toEqual(end.s)
    }
  },
)

test('the blocking loader lasts as long as its round', () => {
  const {op, fr} = documentOf('Zloader')
  // op is the last frame and fr the frames per second, so 360 frames at 60 make 6 seconds.
  expect(op / fr).toBe(6)
})
