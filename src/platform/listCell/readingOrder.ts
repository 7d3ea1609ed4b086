/** A list that changed this recently may change again: it is scrolled or filled. */
const REST = 250

const places = new WeakMap<Element, number>()
const waiting = new WeakMap<Element, ReturnType<typeof setTimeout>>()

const sortRows = (list: Element) => {
  // A row that moved during a press would not notice the press.
  if (list.matches(':active')) return sortSoon(list)
  const rows = [...list.children].sort((a, b) => (places.get(a) ?? 0) - (places.get(b) ?? 0))
  let next: Element | null = null
  for (const row of rows.reverse()) {
    // The others make way for the row that has the focus: it would lose it.
    if (row.nextElementSibling !== next && !row.contains(document.activeElement)) list.insertBefore(row, next)
    next = row
  }
}

const sortSoon = (list: Element) => {
  clearTimeout(waiting.get(list))
  waiting.set(
    list,
    setTimeout(() => sortRows(list), REST),
  )
}

/**
 * A long list draws its rows at places of their own and uses each again for another row, so the page holds them in any
 * order. Screen readers and the tab key follow the page.
 */
export const keepInReadingOrder = (row: Element, index: number) => {
  places.set(row, index)
  if (row.parentElement) sortSoon(row.parentElement)
}
