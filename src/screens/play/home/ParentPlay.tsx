/*
 * Wraps a parent's Play page in the carousel header, which hands it the selected child, a scroll
 * handler and a hook. With an activated child in the store the page shows Play content, otherwise
 * a fixed card that asks for an invitation. The scroll ref goes to PlayScreenContent, so that the
 * callback given to the header's hook can bring the list back to its top.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {useRef} from 'react'
import {
  withChildrenCarouselHeader,
  type CarouselScreenProps,
} from '@/components/carousel-header/withChildrenCarouselHeader'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {useAppSelector} from '@/store/hooks'
import {getHasActivatedChildren} from '@/store/members/selectors'
import {PlayScreenContent} from './PlayScreenContent'

/** A parent's Play tab before any child has joined. */
const NoActiveChildren = () => (
  <ScrollView style={styles.page}>
    <Card m={20} alignItems="center">
      <Image source="bookWormMonster_greyed" />
      <Text variant="h2" textAlign="center" mt={30} accessibilityRole="header">
        No Activity yet
      </Text>
      <Text variant="body1-book" textAlign="center" mt={20}>
        Zunto Play is a fun way for your kids to learn money basics as they play trivia.
      </Text>
      <Text variant="body1-book" textAlign="center" mt={20}>
        But first…please go to Home and invite your child to join Zunto.
      </Text>
    </Card>
  </ScrollView>
)

/** A parent's Play tab: how the child chosen above it gets on. */
export const ParentPlay = withChildrenCarouselHeader(
  ({selectedChildMemberId, getScrollViewOffset, useExpandCarouselHeader}: CarouselScreenProps) => {
    const scroll = useRef<ScrollView>(null)
    const hasActivatedChildren = useAppSelector(getHasActivatedChildren)
    // Stays above the early return, since hooks must run on every render; while the card is shown
    // the ref is null and the callback does nothing.
    useExpandCarouselHeader(() => scroll.current?.scrollTo({y: 0, animated: true}))

    if (!hasActivatedChildren) return <NoActiveChildren />
    return (
      <PlayScreenContent ref={scroll} childMemberId={selectedChildMemberId} onScroll={getScrollViewOffset} />
    )
  },
)

const styles = StyleSheet.create({
  page: {alignSelf: 'stretch'},
})
