import {isPlainRecord, type PlainRecord} from './plainRecord'

/** Fields that say nothing about a person: ids of records, how they stand, of what kind they are. */
const HARMLESS = new Set([
  ...[
    'memberId',
    'childMemberId',
    'toMemberId',
    'primaryCustomerId',
    'accountId',
    'addressId',
    'physicalCardId',
  ],
  ...[
    'transactionId',
    'transactionIds',
    'reactionId',
    'recipientId',
    'requestId',
    'templateId',
    'allowanceId',
  ],
  ...['taskTemplateId', 'taskInstanceId', 'taskInstanceIds', 'taskPayoutId', 'taskPayoutIds'],
  ...[
    'payoutChildResultId',
    'payoutChildResultIds',
    'categoryId',
    'triviaId',
    'lessonId',
    'questionId',
    'tipId',
  ],
  ...['answerId', 'cmsAnswerIds'],
  // Links between records are ids, too.
  ...['card', 'addresses', 'physicalCards', 'transactions', 'reactions', 'allowance', 'activeTaskPayouts'],
  ...['taskTemplate', 'taskInstances', 'completedTaskPayouts', 'incompletedTaskPayouts', 'recipient'],
  ...['trivias', 'lessons', 'questions', 'tips', 'answers', 'triviaOrder'],
  ...['status', 'accountStatus', 'physicalCardStatus', 'interacRequestStatus', 'registrationStatus'],
  ...['type', 'userType', 'transactionType', 'notificationType', 'pricingType', 'acctType', 'modal', 'key'],
  ...['repeatSchedule', 'category', 'replacementReason', 'payoutDate', 'dueDate', 'createdAt', 'updatedAt'],
  ...['screenName', 'path'],
])

/** The same for everybody. */
const CONFIGURATION = new Set(['FEATURE_FLAGS', 'TRANSFER', 'FUNDING', 'AGE_RESTRICTION'])

const isPlain = (value: unknown) => typeof value !== 'object' || value === null

/** What a breadcrumb may carry of an action. */
export const harmlessFields = (payload: unknown): PlainRecord | undefined => {
  if (!isPlainRecord(payload)) return undefined
  const fields = Object.entries(payload).filter(
    ([key, value]) => HARMLESS.has(key) && (Array.isArray(value) ? value.every(isPlain) : isPlain(value)),
  )
  return fields.length > 0 ? Object.fromEntries(fields) : undefined
}

const placeholderOf = (text: string) => {
  if (text === '') return ''
  if (/^\d{4}-\d\d-\d\d/.test(text)) return '2000-01-01'
  return /^-?\$?[\d,.]+$/.test(text) ? '0.00' : 'text'
}

/** The shape of a value: records, lists, ids, statuses and flags. What is left is a placeholder of its type. */
export const shapeOf = (value: unknown, key = ''): unknown => {
  if (Array.isArray(value)) return value.map((item) => shapeOf(item, key))
  if (value instanceof Error) return {name: value.name, ...(shapeOf({...value}) as PlainRecord)}
  if (isPlainRecord(value)) {
    if (CONFIGURATION.has(key)) return value
    return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, shapeOf(item, name)]))
  }
  if (isPlain(value) && HARMLESS.has(key)) return value
  if (typeof value === 'string') return placeholderOf(value)
  if (typeof value === 'number') return 0
  if (isPlain(value)) return value
  // Exact decimals and dates become texts in a report.
  return placeholderOf(value instanceof Date ? value.toISOString() : String(value))
}
