import {useRef, useState} from 'react'
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent} from 'react-native'
import {Config} from '@/core/config/Config'

/** So close to its end a document counts as read. */
export const PADDING_BOTTOM = 30

/** Knows when a document has been read to its end, which one that fits into the view is at once. */
export const useReadToEnd = (isRequired: boolean) => {
  const [isRead, setRead] = useState(!isRequired)
  const seen = useRef({view: 0, offset: 0, content: 0, document: 0})

  const look = (change: Partial<typeof seen.current>) => {
    const {view, offset, content, document} = Object.assign(seen.current, change)
    // Until the document has taken its place, nothing has been read.
    const isThere = document > 0 && content >= document
    if (isThere && view + offset >= content - PADDING_BOTTOM) setRead(true)
  }

  return {
    isRead,
    setDocumentHeight: (document: number) => look({document}),
    scrollProps: {
      onLayout: ({nativeEvent}: LayoutChangeEvent) => look({view: nativeEvent.layout.height}),
      onContentSizeChange: (_width: number, content: number) => look({content}),
      onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (Config.E2E_TEST) setRead(true)
        look({offset: nativeEvent.contentOffset.y})
      },
      scrollEventThrottle: 16,
    },
  }
}
