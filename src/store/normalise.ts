type PlainRecord = Record<string, unknown>

/** Where a record of an answer belongs: the map's name, the field with its id, and what is nested in it. */
export interface EntitySchema {
  name: string
  idKey: string
  /** Nested records, single or in lists; each is replaced by its id. */
  nested?: Record<string, EntitySchema>
  /** Shapes the flat record: exact decimals, dropped fields, fields of our own. */
  shape?: (record: PlainRecord) => PlainRecord
}

type Entities = Record<string, Record<string, PlainRecord> | undefined>

const isRecord = (value: unknown): value is PlainRecord => typeof value === 'object' && value !== null

/** The back end writes null for what our records simply lack, and a default would not take its place. */
const withoutNulls = (record: PlainRecord): PlainRecord =>
  Object.fromEntries(Object.entries(record).map(([field, value]) => [field, value ?? undefined]))

const put = (value: unknown, schema: EntitySchema, entities: Entities): unknown => {
  // Without its id, a record of a list can be neither found nor told from another.
  if (Array.isArray(value))
    return value
      .filter((item) => !isRecord(item) || item[schema.idKey])
      .map((item) => put(item, schema, entities))
  if (!isRecord(value)) return value
  const flat = withoutNulls(value)
  for (const [field, inner] of Object.entries(schema.nested ?? {}))
    if (field in flat) flat[field] = put(flat[field], inner, entities)
  const record = schema.shape ? schema.shape(flat) : flat
  const id = String(value[schema.idKey])
  const map = (entities[schema.name] ??= {})
  map[id] = {...map[id], ...record}
  return id
}

/** Takes a nested answer apart into flat maps by id, of which `Maps` knows the records. */
export const normalise = <Maps extends object = Entities>(answer: unknown, schema: EntitySchema) => {
  const entities: Entities = {}
  const result = put(answer, schema, entities)
  return {result, entities: entities as Partial<Maps>}
}

/** For answers of which only the outermost records count. */
export const mapById = <Item>(answer: unknown, schema: EntitySchema) =>
  normalise<Record<string, Record<string, Item>>>(answer, schema).entities[schema.name] ?? {}
