/*
 * Shows the tips of one trivia as swipeable pages in a card, with buttons for stepping through
 * them. The swiper does the moving: swipes and buttons both end in its page callback, which tells
 * the caller and then updates the page number kept here. That number only decides which buttons
 * appear.
 */
import {useRef, useState} from 'react'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {ZuntoSwiper, type ZuntoSwiperRef} from '@/components/swiper/ZuntoSwiper'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {Card, type CardProps} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {useAppSelector} from '@/store/hooks'
import {selectPlayTipsByTriviaId} from '@/store/play/selectors'
import type {PlayTip} from '@/store/play/types'
import {LessonPicture} from '../LessonPicture'
import {Source} from './Source'

const Tip = ({tip: {imagePath, content, source}}: {tip: PlayTip}) => (
  <Box px={30} pb={30}>
    <LessonPicture path={imagePath} height={140} mt={30} />
    <Text variant="h2" accessibilityRole="header" textAlign="center" mt={20} mb={10}>
      Things you can do at Home
    </Text>
    {richTextNodeToJSX(content)}
    {source ? <Source source={source} /> : null}
  </Box>
)

/**
 * Props of Card that aren't named here are passed on to it, so a caller can set margins and the
 * like.
 */
interface TipsCarouselProps extends CardProps {
  triviaId: string
  onChanged?: (change: {tip?: PlayTip; index: number; isForward: boolean}) => void
}

/** Ideas for parents to go on talking about a topic. */
export const TipsCarousel = ({triviaId, onChanged, ...card}: TipsCarouselProps) => {
  const tips = useAppSelector((state) => selectPlayTipsByTriviaId(state, triviaId))
  const screenWidth = useScreenWidth()
  const [page, setPage] = useState(0)
  const swiper = useRef<ZuntoSwiperRef>(null)

  // Here page is still the one being left, as this render saw it: going from 1 to 2 is forward,
  // from 1 to 0 is not.
  const change = (index: number) => {
    onChanged?.({tip: tips[index], index, isForward: index > page})
    setPage(index)
  }

  // With three tips, page 0 offers Next, page 1 both buttons and page 2 Previous; with one tip or
  // none, neither appears. The buttons leave page alone and wait for the swiper to report the
  // move.
  return (
    <Card px={0} {...card}>
      <Text variant="h1" accessibilityRole="header" textAlign="center" px={20}>
        Keep the Learning Going!
      </Text>
      <ZuntoSwiper
        ref={swiper}
        componentData={tips}
        keyExtractor={({tipId}) => tipId}
        containerWidth={screenWidth - 40}
        deferPages={false}
        renderSwipePage={({item}) => <Tip tip={item} />}
        onPageChange={change}
      />
      <Box flexDirection="row" justifyContent="space-evenly" mt={10}>
        {page > 0 ? (
          <Button variant="secondary" width={135} onPress={() => swiper.current?.goToPrev()}>
            Previous
          </Button>
        ) : null}
        {page + 1 < tips.length ? (
          <Button variant="secondary" width={135} onPress={() => swiper.current?.goToNext()}>
            Next
          </Button>
        ) : null}
      </Box>
    </Card>
  )
}
