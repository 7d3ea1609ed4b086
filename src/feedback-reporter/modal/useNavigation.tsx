/*
 * Shows one of several pages in a pager whose height follows the visible page. Each measured
 * height is kept under its page's index; until the shown page has one, no height is set.
 */
import {Fragment, useState, type ReactNode} from 'react'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {Pager} from '../widgets/Pager'

interface Page {
  component: (setPageNumber: (page: number) => void) => ReactNode
}

/** Pages within a page: as high as the one that is shown. */
export const useNavigation = ({data}: {data: readonly Page[]}) => {
  const [pageNumber, setPageNumber] = useState(0)
  const [heights, setHeights] = useState<Record<number, number>>({})
  // A number past the end shows the last page: with two pages, 5 becomes 1.
  const page = Math.min(pageNumber, data.length - 1)
  const Navigation = (
    <Pager
      page={page}
      onPageHeight={(measured, height) => {
        // Asked for before the state changes, so that the coming layout is the one animated;
        // hidden pages change without animation.
        if (measured === page) layoutAnimation.animateNext()
        setHeights((before) => ({...before, [measured]: height}))
      }}
      style={{height: heights[page]}}
    >
      {data.map(({component}, index) => (
        <Fragment key={index}>{component(setPageNumber)}</Fragment>
      ))}
    </Pager>
  )
  return {Navigation, pageNumber: page, setPageNumber}
}
