import {isPlainRecord} from '@/core/tracking/plainRecord'
import {RequestFailure} from './RequestFailure'

// An answer of another shape would break the screens that draw it, now and after each restart. It counts as none.

export const requireRecord = <Item extends object>(
  data: unknown,
  ...fields: (keyof Item & string)[]
): Item => {
  if (!isPlainRecord(data)) throw new RequestFailure('The answer is not a record')
  const missing = fields.find((field) => !data[field])
  if (missing) throw new RequestFailure(`The answer lacks its ${missing}`)
  return data as Item
}

export const requireList = <Item extends object>(data: unknown): Item[] => {
  if (!Array.isArray(data)) throw new RequestFailure('The answer is not a list')
  return data.map((item) => requireRecord<Item>(item))
}
