import type {NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps} from 'react-native'

type Listener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

export interface ScrollDrag {
  onBegin: Listener
  onEnd: Listener
}

/** What the list has to be given. */
export type ScrollDragProps = Pick<ScrollViewProps, 'onScroll' | 'onScrollBeginDrag' | 'onScrollEndDrag'>
