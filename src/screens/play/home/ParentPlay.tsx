import {useRef} from 'react'
import type {ScrollView} from 'react-native'
import {
  withChildrenCarouselHeader,
  type CarouselScreenProps,
} from '@/components/carousel-header/withChildrenCarouselHeader'
import {useAppSelector} from '@/store/hooks'
import {getHasActivatedChildren} from '@/store/members/selectors'
import {NoActiveChildren} from './NoActiveChildren'
import {PlayScreenContent} from './PlayScreenContent'

/** A parent's Play tab: how the child chosen above it gets on. */
export const ParentPlay = withChildrenCarouselHeader(
  ({selectedChildMemberId, getScrollViewOffset, useExpandCarouselHeader}: CarouselScreenProps) => {
    const scroll = useRef<ScrollView>(null)
    const hasActivatedChildren = useAppSelector(getHasActivatedChildren)
    useExpandCarouselHeader(() => scroll.current?.scrollTo({y: 0, animated: true}))

    if (!hasActivatedChildren) return <NoActiveChildren />
    return (
      <PlayScreenContent ref={scroll} childMemberId={selectedChildMemberId} onScroll={getScrollViewOffset} />
    )
  },
)
