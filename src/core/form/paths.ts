/**
 * Reads and replaces nested values by dotted path; replacing copies each record along the path.
 */
type Nested = Record<string, unknown>

export const getPath = (record: object, path: string): unknown =>
  path.split('.').reduce<unknown>((value, key) => (value as Nested | undefined)?.[key], record)

/** A copy of the record with one nested value replaced. */
export const setPath = <R extends object>(record: R, path: string, value: unknown): R => {
  const [key, ...rest] = path.split('.')
  const inner = (record as Nested)[key]
  // A missing inner record starts empty: "home.unit" set to "4" on {} gives {home: {unit: "4"}}.
  const next = rest.length ? setPath((inner as object | undefined) ?? {}, rest.join('.'), value) : value
  return {...record, [key]: next}
}
