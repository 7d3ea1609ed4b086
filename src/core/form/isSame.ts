const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !(value instanceof Date)

const isNothing = (value: unknown) => value === undefined || value === null || value === ''

/** Whether two form values say the same: an emptied text is like no value, days are compared by their moment. */
export const isSame = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other) || (isNothing(one) && isNothing(other))) return true
  if (one instanceof Date && other instanceof Date) return one.getTime() === other.getTime()
  if (!isRecord(one) || !isRecord(other)) return false
  if (Array.isArray(one) !== Array.isArray(other)) return false
  return [...new Set([...Object.keys(one), ...Object.keys(other)])].every((key) =>
    isSame(one[key], other[key]),
  )
}
