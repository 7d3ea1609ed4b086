import {createContext, useContext, useEffect, useState} from 'react'

/** Whom a scrolling page tells that its end comes near. */
export const EndIsNear = createContext(new Set<() => void>())

/** More than the highest phone shows. */
const BATCH = 12

const firstRows = <Row>(lists: readonly (readonly Row[])[], count: number) =>
  lists.map((list, index) => {
    const above = lists.slice(0, index).reduce((sum, {length}) => sum + length, 0)
    return list.slice(0, Math.max(0, count - above))
  })

/**
 * Lists that stand below each other in a page, without the rows that nobody has come near yet. A page of hundreds
 * opens as quickly as one of a few.
 */
export const useListsInReach = <Row>(...lists: readonly (readonly Row[])[]) => {
  const [count, setCount] = useState(BATCH)
  const endIsNear = useContext(EndIsNear)
  const hasMore = lists.flat().length > count
  useEffect(() => {
    if (!hasMore) return undefined
    const drawMore = () => setCount((before) => before + BATCH)
    endIsNear.add(drawMore)
    return () => {
      endIsNear.delete(drawMore)
    }
  }, [hasMore, endIsNear])
  return firstRows(lists, count)
}
