export interface RowPlace {
  isFirst: boolean
  /** Of its section. */
  isLast: boolean
  isInLastSection: boolean
}

export type ListEntry<Row, Section> =
  {kind: 'section'; key: string; section: Section} | ({kind: 'row'; key: string; row: Row} & RowPlace)

/** Sections and their rows in one line. A section is known by its first row: titles can repeat. */
export const entriesOf = <Row, Section extends {data: readonly Row[]}>(
  sections: readonly Section[],
  keyOf: (row: Row) => string,
  hasHeaders: boolean,
) =>
  sections.flatMap((section, position): ListEntry<Row, Section>[] => {
    const {data} = section
    const rows = data.map((row, index) => ({
      kind: 'row' as const,
      key: keyOf(row),
      row,
      isFirst: index === 0,
      isLast: index === data.length - 1,
      isInLastSection: position === sections.length - 1,
    }))
    return hasHeaders && data.length > 0
      ? [{kind: 'section', key: `above ${keyOf(data[0])}`, section}, ...rows]
      : rows
  })

export const headerIndices = (entries: readonly {kind: string}[]) =>
  entries.flatMap(({kind}, index) => (kind === 'section' ? [index] : []))
