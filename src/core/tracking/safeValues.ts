import {isPlainRecord, type PlainRecord} from './plainRecord'

/** The keys whose plain values may leave the device with a screen's name. */
export const PII_SAFE_KEYS: readonly string[] = ['memberId', 'userType']

/** Keeps the structure of a record, but only those plain values that stand under a safe key. */
export const getSafeValues = (values: PlainRecord = {}, safeKeys = PII_SAFE_KEYS): PlainRecord =>
  Object.fromEntries(
    Object.entries(values).flatMap(([key, value]) => {
      if (isPlainRecord(value)) return [[key, getSafeValues(value, safeKeys)]]
      if (Array.isArray(value)) {
        return [[key, value.map((item) => (isPlainRecord(item) ? getSafeValues(item, safeKeys) : item))]]
      }
      return safeKeys.includes(key) ? [[key, value]] : []
    }),
  )
