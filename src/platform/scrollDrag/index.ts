import type {ScrollDrag, ScrollDragProps} from './types'

/** Tells when a finger begins to drag a list, and when it lets go. */
export const useScrollDrag = ({onBegin, onEnd}: ScrollDrag): ScrollDragProps => ({
  onScrollBeginDrag: onBegin,
  onScrollEndDrag: onEnd,
})
