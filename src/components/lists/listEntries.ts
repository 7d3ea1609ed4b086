export interface RowPlace {
  isFirst: boolean
  /** Of its section. */
  isLast: boolean
  isInLastSection: boolean
}

type RowEntry<Row> = {kind: 'row'; key: string; row: Row} & RowPlace
export type ListEntry<Row, Section> = {kind: 'section'; key: string; section: Section} | RowEntry<Row>

/**
 * Puts sections and their rows in one line. A row that is the same, in the same place, keeps its entry: with a list
 * that changes in one row, one row is drawn again.
 */
export const makeEntries = <Row extends object, Section extends {data: readonly Row[]}>() => {
  const known = new WeakMap<Row, RowEntry<Row>>()

  const entryOf = (row: Row, key: string, place: RowPlace) => {
    const before = known.get(row)
    if (
      before?.key === key &&
      before.isFirst === place.isFirst &&
      before.isLast === place.isLast &&
      before.isInLastSection === place.isInLastSection
    )
      return before
    const entry = {kind: 'row' as const, key, row, ...place}
    known.set(row, entry)
    return entry
  }

  return (sections: readonly Section[], keyOf: (row: Row) => string, hasHeaders: boolean) =>
    sections.flatMap((section, position): ListEntry<Row, Section>[] => {
      const {data} = section
      const isInLastSection = position === sections.length - 1
      const rows = data.map((row, index) =>
        entryOf(row, keyOf(row), {isFirst: index === 0, isLast: index === data.length - 1, isInLastSection}),
      )
      // A section is known by its first row: titles can repeat.
      return hasHeaders && data.length > 0
        ? [{kind: 'section', key: `above ${rows[0].key}`, section}, ...rows]
        : rows
    })
}

export const headerIndices = (entries: readonly {kind: string}[]) =>
  entries.flatMap(({kind}, index) => (kind === 'section' ? [index] : []))
