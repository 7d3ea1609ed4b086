import {useEffect, useState} from 'react'

type Lists = readonly (readonly string[])[]

/** A tap that was meant for the row that stood there before comes within this time. */
const UNTIL_SEEN = 800

/** What the boxes of rows tell, and are told. */
export interface Ticking {
  begin: (id: string) => void
  end: (id: string) => void
  /** Rows have just moved. */
  isResting: boolean
}

/**
 * Rows of several lists that keep their places while any of them is being ticked, until the ending of the last spinner
 * has played: the next tap meets the row that it was meant for.
 */
export const useSteadyRows = (lists: Lists) => {
  const [ticked, setTicked] = useState<readonly string[]>([])
  const [before, setBefore] = useState(lists)
  const there = new Set(lists.flat())
  const isTicking = ticked.some((id) => there.has(id))
  const rows = isTicking ? before.map((list) => list.filter((id) => there.has(id))) : lists

  const places = JSON.stringify(rows)
  const [seen, setSeen] = useState(places)
  useEffect(() => {
    const timer = setTimeout(() => setSeen(places), UNTIL_SEEN)
    return () => clearTimeout(timer)
  }, [places])

  const ticking: Ticking = {
    begin: (id) => {
      if (!isTicking) setBefore(lists)
      setTicked((ids) => [...ids, id])
    },
    end: (id) => setTicked((ids) => ids.filter((each) => each !== id)),
    isResting: places !== seen,
  }
  return {rows, ticking}
}
