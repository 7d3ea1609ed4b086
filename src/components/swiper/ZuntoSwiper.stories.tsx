/*
 * Shows the swiper with three text pages, a counter and a button in the component catalogue. The
 * swiper owns the position and the story hears of it through onPageChange, so swipes and presses
 * end in the same counter.
 */
import {useRef, useState} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {ZuntoSwiper, type ZuntoSwiperRef} from './ZuntoSwiper'

/**
 * Each name is also its page's key, so no two may be equal.
 */
const pages = ['Earn', 'Save', 'Spend']

const Pages = () => {
  const swiper = useRef<ZuntoSwiperRef>(null)
  // Counted from zero, as the swiper reports it; the text adds one, so page 2 reads "Page 3 of 3".
  const [page, setPage] = useState(0)
  return (
    <Box gap={20}>
      <Box height={260}>
        <ZuntoSwiper
          ref={swiper}
          componentData={pages}
          keyExtractor={(name) => name}
          onPageChange={setPage}
          renderSwipePage={({item}) => (
            <Box width="100%" height={200} justifyContent="center" alignItems="center">
              <Text variant="hero">{item}</Text>
            </Box>
          )}
        />
      </Box>
      <Text variant="body1-book" textAlign="center">
        Page {page + 1} of {pages.length}
      </Text>
      <ZuntoButton mx={20} label="Next" onPress={() => swiper.current?.goToNext()} />
    </Box>
  )
}

export const swiperStories: StoryGroup = {kind: 'ZuntoSwiper', stories: [story('pages', Pages)]}
