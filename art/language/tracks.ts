import type {Ease, Key} from './motion'

/** Ways of moving that come again and again. All but `arrive` end as they began. */

/** The same keys several times over. They must end where they begin. */
export const repeat = <Value>(times: number, keys: Key<Value>[]): Key<Value>[] =>
  Array.from({length: times}, (_, i) =>
    keys.slice(i ? 1 : 0).map(([time, ...rest]): Key<Value> => [(i + time) / times, ...rest]),
  ).flat()

/** The same keys within a part of the time. */
export const within = <Value>(from: number, until: number, keys: Key<Value>[]): Key<Value>[] =>
  keys.map(([time, ...rest]) => [from + time * (until - from), ...rest])

/** To one side, to the other and back to the middle. */
export const swing = (size: number, times = 1): Key<number>[] =>
  repeat(times, [
    [0, 0],
    [0.25, size, 'out'],
    [0.75, -size],
    [1, 0, 'in'],
  ])

/** Up and down again. */
export const bob = (height: number, times = 1): Key<number>[] =>
  repeat(times, [
    [0, 0],
    [0.5, -height],
    [1, 0],
  ])

/** Round a closed way of equally long steps, entered at any of them. */
export const round = <Value>(way: [value: Value, ease?: Ease][], entry = 0, rounds = 1): Key<Value>[] => {
  const steps = way.length * rounds
  return Array.from({length: steps + 1}, (_, i): Key<Value> => {
    const [value, ease] = way[(i + entry) % way.length]!
    return [i / steps, value, ease]
  })
}

/** A size that springs up from nothing and stays. */
export const arrive = (time: number, size = 1, duration = 0.07): Key<number>[] => [
  [time, 0],
  [time + duration, size, 'spring'],
]

/** A size that springs up from nothing, and goes again. */
export const visit = (from: number, until: number, size = 1, duration = 0.07): Key<number>[] => [
  ...arrive(from, size, duration),
  [until - duration * 0.7, size],
  [until, 0, 'in'],
]

/** A thing that gives under a blow, at each of these times. */
export const squash = (times: number[], by = 0.08, size = 1, duration = 0.05): Key<[number, number]>[] => [
  [0, [size, size]],
  ...times.flatMap((time): Key<[number, number]>[] => [
    [time, [size, size]],
    [time + duration * 0.4, [size * (1 + by), size * (1 - by)], 'out'],
    [time + duration * 1.4, [size, size], 'spring'],
  ]),
]

/** Seen only from one moment to another. */
export const between = (from: number, until: number): Key<number>[] => [
  [0, 0],
  [from, 1, 'jump'],
  [until, 0, 'jump'],
]
