import {useRef} from 'react'
import {useRest} from '../snapScroll/useRest'
import type {ScrollDrag, ScrollDragProps} from './types'

/** A browser doesn't say what moves a list: a drag is all that happens between two rests. */
export const useScrollDrag = ({onBegin, onEnd}: ScrollDrag): ScrollDragProps => {
  const isMoving = useRef(false)
  const followRest = useRest((event) => {
    isMoving.current = false
    onEnd(event)
  })
  return {
    onScroll: (event) => {
      if (!isMoving.current) onBegin(event)
      isMoving.current = true
      followRest(event)
    },
  }
}
