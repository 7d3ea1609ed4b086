/*
 * Shows the carousel header over a plain forty-row list in the catalogue. Days uses all three
 * things the wrapper hands to a screen: the selected child's id, the scroll handler that starts
 * the collapse, and the hook that registers the way back to the top.
 */
import {useRef} from 'react'
import {ScrollView} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {useAppSelector} from '@/store/hooks'
import {getMemberById} from '@/store/members/selectors'
import {FamilyFrame} from '../family/storyFamily'
import {inStack} from '../storyFrames'
import {withChildrenCarouselHeader, type CarouselScreenProps} from './withChildrenCarouselHeader'

const Days = ({selectedChildMemberId, getScrollViewOffset, useExpandCarouselHeader}: CarouselScreenProps) => {
  const list = useRef<ScrollView>(null)
  // The id can still be an empty string at the first drawing, so the name is read with a question
  // mark.
  const child = useAppSelector((state) => getMemberById(state, selectedChildMemberId))
  // Runs when an expansion has finished, not at the press.
  useExpandCarouselHeader(() => list.current?.scrollTo({y: 0, animated: true}))
  return (
    <ScrollView
      ref={list}
      style={{width: '100%'}}
      onScroll={getScrollViewOffset}
      scrollEventThrottle={16}
      tabIndex={0}
    >
      <Text variant="h2" accessibilityRole="header" m={20}>
        {child?.firstName}’s days
      </Text>
      {Array.from({length: 40}, (_, day) => (
        <Box key={day} p={20} borderTopWidth={1} borderColor="lightGrey">
          <Text variant="body1-book">Day {day + 1}</Text>
        </Box>
      ))}
    </ScrollView>
  )
}

const Tab = inStack(withChildrenCarouselHeader(Days))

export const carouselHeaderStories: StoryGroup = {
  kind: 'ChildrenCarouselHeader',
  Frame: FamilyFrame,
  stories: [story('on a tab', Tab)],
}
