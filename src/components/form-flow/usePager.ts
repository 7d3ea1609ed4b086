import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {Animated, Easing} from 'react-native'
import {animate} from '@/platform/interactions'
import {motion} from '@/platform/motion'
import {useNativeDriver} from '@/platform/nativeDriver'
import {beginPageMove} from '@/routing/pageMoves'

/** "mounted" pages keep what was typed; "unmounted" ones, left by going back, start afresh. */
type PageStatus = 'mounted' | 'current' | 'unmounted'

/** How long and how evenly a page is turned. */
export const SLIDE = {duration: 300, easing: Easing.inOut(Easing.ease)}

interface Move {
  from: number
  to: number
}

/** Slides from page to page. The page number changes when the slide has come to rest. */
export const usePager = (pageCount: number, onPage?: (page: number) => void, isInstant = false) => {
  const [pageNumber, setPage] = useState(0)
  const [move, setMove] = useState<Move>()
  const [statuses, setStatuses] = useState<Record<number, PageStatus>>({0: 'current'})
  const [position] = useState(() => new Animated.Value(0))
  const running = useRef<(() => void) | undefined>(undefined)
  const shownPage = useRef(0)
  const arriving = useRef<number | undefined>(undefined)
  const early = useRef<1 | -1 | undefined>(undefined)

  useEffect(() => () => running.current?.(), [])

  const mark = (changes: Record<number, PageStatus>) => setStatuses((before) => ({...before, ...changes}))

  const rest = ({from, to}: Move) => {
    running.current = undefined
    arriving.current = undefined
    // At once: an answer may come before the page is drawn as the current one.
    shownPage.current = to
    mark({[to]: 'current', [from]: to < from ? 'unmounted' : 'mounted'})
    setMove(undefined)
    setPage(to)
    onPage?.(to)
  }

  // A page may call this long after it was drawn, when its request has been answered.
  const goBy = (step: 1 | -1, page?: number) => {
    const from = shownPage.current
    const to = from + step
    // Whoever has left a page isn't led on by its answer.
    if (!running.current && page !== undefined && page !== from) return
    // A page whose work is done before it has come to rest goes on from there; whatever else comes early is a slip.
    if (running.current && page !== undefined && page === arriving.current) early.current = step
    if (running.current || to < 0 || to >= pageCount) return
    const next = {from, to}
    if (isInstant) {
      position.setValue(to)
      rest(next)
      return
    }
    arriving.current = to
    mark({[to]: 'mounted'})
    setMove(next)
    const endMove = beginPageMove()
    // The arriving page is the current one from the moment it fills half of the view.
    const half = setTimeout(() => mark({[next.from]: 'mounted', [to]: 'current'}), SLIDE.duration / 2)
    const slide = Animated.timing(position, {
      toValue: to,
      ...SLIDE,
      // Whoever asked for less motion finds the page in place, and it can be pressed no earlier.
      ...(motion.isReduced() && {easing: Easing.step0}),
      useNativeDriver,
    })
    running.current = () => {
      clearTimeout(half)
      endMove()
      slide.stop()
    }
    animate(slide, ({finished}) => {
      clearTimeout(half)
      endMove()
      if (finished) rest(next)
    })
  }

  const goOn = useEffectEvent(() => {
    if (early.current) goBy(early.current)
    early.current = undefined
  })
  useEffect(() => goOn(), [pageNumber])

  return {
    pageNumber,
    /** Where people are, or are on their way to. */
    wantedPage: move?.to ?? pageNumber,
    position,
    statusOf: (index: number) => statuses[index] ?? 'unmounted',
    isMoving: move !== undefined,
    isVisible: (index: number) => index === pageNumber || index === move?.to,
    /** A page that calls them itself says which one it is. */
    goToNextPage: (page?: number) => goBy(1, page),
    goToPreviousPage: (page?: number) => goBy(-1, page),
  }
}
