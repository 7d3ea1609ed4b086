import {useEffect, useRef} from 'react'
import type {View} from 'react-native'

/** Hands the focus on from page to page. The first one comes with its screen. */
export const usePageFocus = (pageNumber: number, follow: (page: View | null) => void) => {
  const page = useRef<View>(null)
  const last = useRef(pageNumber)
  useEffect(() => {
    if (last.current !== pageNumber) follow(page.current)
    last.current = pageNumber
  }, [pageNumber, follow])
  return page
}
