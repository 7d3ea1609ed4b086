export interface SelectorItem {
  id: string | number
  label: string
}

/** What a search finds, "Other" always among it; without a search the chosen ones stand first. */
export const filterItems = <Item extends SelectorItem>(
  items: readonly Item[],
  filter: string,
  selection: readonly Item[] = [],
): readonly Item[] => {
  const search = filter.toLowerCase()
  if (search) return items.filter(({label}) => label === 'Other' || label.toLowerCase().includes(search))
  if (selection.length === 0) return items
  const chosen = new Set(selection.map(({id}) => id))
  return [...selection, ...items.filter(({id}) => !chosen.has(id))]
}
