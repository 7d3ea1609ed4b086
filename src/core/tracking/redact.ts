import {isPlainRecord} from './plainRecord'
import {PII_SAFE_KEYS} from './safeValues'
import {NAVIGATION_SCREEN_CHANGED} from './screenReport'

const secretKeys = new Set([
  'authorization',
  'carddetails',
  'cvv',
  'headers',
  'idv',
  'intercomhash',
  'invitecode',
  'kyc',
  'pincode',
  'securityanswer',
  'signature',
])

const isSecret = (key: string) => /token|password/i.test(key) || secretKeys.has(key.toLowerCase())

/** What may be kept of a value: the value itself, or a copy without the secrets at any depth. */
export const redact = <T>(value: T): T => clean(value, []) as T

const clean = (value: unknown, ancestors: unknown[]): unknown => {
  const isError = value instanceof Error
  if (!isError && !Array.isArray(value) && !isPlainRecord(value)) return value
  if (ancestors.includes(value)) return undefined

  const inside = [...ancestors, value]
  if (Array.isArray(value)) {
    const items = value.map((item) => clean(item, inside))
    return items.some((item, index) => item !== value[index]) ? items : value
  }

  const entries = Object.entries(value)
  const kept = entries
    .filter(([key]) => !isSecret(key))
    .map(([key, item]) => [key, clean(item, inside)] as const)
  const unchanged =
    kept.length === entries.length && kept.every(([, item], index) => item === entries[index][1])
  if (unchanged) return value
  return {...(isError && {name: value.name, message: value.message}), ...Object.fromEntries(kept)}
}

/** What may be kept of an action. Links and screens fill a route's parameters, so few of them are kept. */
export const redactPayload = (type: string, payload: unknown) => {
  if (type !== NAVIGATION_SCREEN_CHANGED || !isPlainRecord(payload)) return redact(payload)
  const params = isPlainRecord(payload.params) ? Object.entries(payload.params) : []
  return {...payload, params: Object.fromEntries(params.filter(([key]) => PII_SAFE_KEYS.includes(key)))}
}
