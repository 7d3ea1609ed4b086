/**
 * A request's path in which every inserted value stays one segment: path`/users/${memberId}/allowance`.
 * Ids and codes come from links and typing; none of them may reach another endpoint.
 */
export const path = (fixed: TemplateStringsArray, ...inserted: string[]) =>
  fixed.reduce((whole, part, index) => {
    const segment = inserted[index - 1]
    if (segment === undefined || segment === null || ['', '.', '..'].includes(String(segment)))
      throw new Error(`A path below ${fixed[0]} lacks a value`)
    return whole + encodeURIComponent(segment) + part
  })
