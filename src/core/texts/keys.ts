import type {enResources} from './enResources'

type Resources = typeof enResources
export type Namespace = keyof Resources

type KeyOf<T> = keyof T & string

/** Paths to single texts: "alert.title". */
type TextPath<T> = {
  [K in KeyOf<T>]: T[K] extends string ? K : T[K] extends string[] ? never : `${K}.${TextPath<T[K]>}`
}[KeyOf<T>]

/** Paths to lists and records, which are read whole. */
type GroupPath<T> = {
  [K in KeyOf<T>]: T[K] extends string ? never : T[K] extends string[] ? K : K | `${K}.${GroupPath<T[K]>}`
}[KeyOf<T>]

type ValueAt<T, Path> =
  Path extends KeyOf<T>
    ? T[Path]
    : Path extends `${infer K extends KeyOf<T>}.${infer Rest}`
      ? ValueAt<T[K], Rest>
      : never

export type TextKey = {[N in Namespace]: `${N}:${TextPath<Resources[N]>}`}[Namespace]
type GroupKey = {[N in Namespace]: `${N}:${GroupPath<Resources[N]>}`}[Namespace]

type GroupAt<N extends Namespace, K> = K extends `${infer M extends Namespace}:${infer Path}`
  ? ValueAt<Resources[M], Path>
  : ValueAt<Resources[N], K>

export type TextValues = Record<string, string | number | null | undefined>

/** A key without a namespace stands in the first one that the screen named; a key that doesn't exist is refused. */
export type Lookup<N extends Namespace> = {
  (key: TextPath<Resources[N]> | TextKey, values?: TextValues): string
  <K extends GroupPath<Resources[N]> | GroupKey>(
    key: K,
    options: TextValues | {returnObjects: true},
  ): GroupAt<N, K>
}
