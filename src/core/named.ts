/** A list of texts, each under its own name. */
export const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as {[Key in Name]: Key}
