/**
 * Finds the handler for a request in a table keyed by method and pattern. The table is split into
 * segments once, when it is built; each lookup then splits the path by the same rule and compares
 * the two piece by piece. The exported matches asks the same question of a single pattern and
 * gives back only yes or no.
 */
interface Match<Handler> {
  handler: Handler
  /** How many segments of the pattern take any value. */
  variables: number
  params: Record<string, string>
}

/**
 * Empty pieces drop out, so "/a//b/" equals "/a/b".
 */
const segmentsOf = (path: string) => path.split('/').filter(Boolean)

/**
 * A match without variables gives {}, which is still truthy; undefined means no match.
 */
const paramsOf = (pattern: string[], path: string[]): Record<string, string> | undefined => {
  if (pattern.length !== path.length) return undefined
  const params: Record<string, string> = {}
  for (const [index, segment] of pattern.entries()) {
    if (segment.startsWith(':')) params[segment.slice(1)] = path[index]
    else if (segment !== path[index]) return undefined
  }
  return params
}

export const matches = (pattern: string, path: string) =>
  paramsOf(segmentsOf(pattern), segmentsOf(path)) !== undefined

/** Finds who answers "METHOD /path". A pattern with fewer variables wins, wherever it stands in the table. */
export const makeRoutes = <Handler>(table: Record<string, Handler>) => {
  const routes = Object.entries(table)
    .map(([key, handler]) => {
      const [method, pattern] = key.split(' ')
      // "GET /users/:id" falls into two pieces at its colon, so it counts one variable.
      return {method, pattern: segmentsOf(pattern), variables: key.split(':').length - 1, handler}
    })
    .sort((one, other) => one.variables - other.variables)

  return (method: string, path: string): Match<Handler> | undefined => {
    // Decoding after the split keeps an encoded slash, %2F, inside its segment.
    const segments = segmentsOf(path).map(decodeURIComponent)
    for (const {handler, pattern, ...route} of routes) {
      const params = route.method === method && paramsOf(pattern, segments)
      if (params) return {handler, params, variables: route.variables}
    }
    return undefined
  }
}
