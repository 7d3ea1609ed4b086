/*
 * Checks what a search finds and how chosen items are ordered.
 */
import {filterItems} from './filterItems'

/**
 * Ids equal positions, so [3, 1] stands for Grenada and then Mexico.
 */
const items = ['Canada', 'Mexico', 'Other', 'Grenada'].map((label, id) => ({id, label}))
const labels = (filter: string, selected: number[] = []) =>
  filterItems(
    items,
    filter,
    selected.map((id) => items[id]),
  ).map(({label}) => label)

test.each([
  ['ADA', [], ['Canada', 'Other', 'Grenada']],
  ['', [], ['Canada', 'Mexico', 'Other', 'Grenada']],
  ['', [3, 1], ['Grenada', 'Mexico', 'Canada', 'Other']],
  ['mex', [3], ['Mexico', 'Other']],
])('a search for %p with %p chosen lists %p', (filter, selected, found) =>
  expect(labels(filter, selected)).toEqual(found),
)
