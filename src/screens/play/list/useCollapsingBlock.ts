/*
 * Keeps track of whether a category's picture is folded away, and gives the list the handlers that
 * decide it. Each drag's start and end go through the rules of collapse.ts; a change then reaches
 * the layout, the state and the header together.
 */
import {useRef, useState} from 'react'
import {useSetHeader} from '@/navigation/screen'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {motion} from '@/platform/motion'
import {useScrollDrag} from '@/platform/scrollDrag'
import {dragBegan, dragEnded, type Block} from './collapse'

/** The header names the category while its picture is away. */
export const useCollapsingBlock = (categoryName?: string) => {
  const setHeader = useSetHeader()
  // Read and replaced by the handlers without a render, so a drag's end sees what its start has
  // just stored.
  const block = useRef<Block>({isCollapsed: false, offset: 0})
  const [isCollapsed, setIsCollapsed] = useState(false)

  const become = (next: Block) => {
    const hasChanged = next.isCollapsed !== block.current.isCollapsed
    // Stored before the early return, since the offset can change while the picture doesn't.
    block.current = next
    if (!hasChanged) return
    if (!motion.isReduced()) layoutAnimation.animateNext()
    setIsCollapsed(next.isCollapsed)
    setHeader({headerTitle: (next.isCollapsed && categoryName) || ' '})
  }
  const drag = useScrollDrag({
    onBegin: ({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}) =>
      become(dragBegan(block.current, contentOffset.y, contentSize.height > layoutMeasurement.height)),
    onEnd: ({nativeEvent: {contentOffset}}) => become(dragEnded(block.current, contentOffset.y)),
  })
  return {isCollapsed, drag}
}
