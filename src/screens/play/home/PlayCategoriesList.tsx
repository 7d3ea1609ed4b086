/*
 * Draws the topics as a grid of tiles and puts a badge on the one with the child's next trivia. A
 * tap is reported to analytics first, then opens the topic's list of trivias or, if the topic has
 * none, a message bubble that is given the tile's picture as its ref.
 */
import {useRef, type ReactElement} from 'react'
import type {View} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {useMessageBubble} from '@/overlays/message-bubble/MessageBubbleContext'
import {analyticsService} from '@/core/analytics/analyticsService'
import type {PlayCategory} from '@/store/play/types'
import {BadgeNext} from '../BadgeNext'
import {LessonPicture} from '../LessonPicture'
import {PlayCard} from '../PlayCard'

interface PlayCategoryTileProps {
  playCategory: PlayCategory
  isNext: boolean
  childMemberId: string
}

const PlayCategoryTile = ({playCategory, isNext, childMemberId}: PlayCategoryTileProps) => {
  const {categoryId, name, imagePath, disabledImagePath, trivias} = playCategory
  const {openMessageBubble} = useMessageBubble()
  const picture = useRef<View>(null)
  // An empty topic can still be tapped: it gets the disabled picture and another text colour, and
  // the tap explains why nothing opens.
  const isEmpty = trivias.length === 0

  const open = () => {
    analyticsService.trackEvent('trivia_category_item_clicked', {
      categoryName: name,
      categoryId,
      childMemberId,
    })
    // Returns here, so that the bubble below is left to empty topics.
    if (!isEmpty) return navigate('TriviaStack', {screen: 'TriviaList', params: {categoryId, childMemberId}})
    openMessageBubble({
      ref: picture,
      messageBackgroundColor: 'zuntoYellow',
      message: "We don't have any trivia available under this topic yet. Check back in later.",
    })
  }

  return (
    <>
      {isNext ? <BadgeNext /> : null}
      <PlayCard height={170} p={20} justifyContent="center" onPress={open}>
        <LessonPicture
          ref={picture}
          path={isEmpty ? disabledImagePath : imagePath}
          width="100%"
          height={100}
        />
        <Text variant="body2" color={isEmpty ? 'black63' : 'black'} textAlign="center" mt={10}>
          {name}
        </Text>
      </PlayCard>
    </>
  )
}

/** Two tiles to a line. */
const TileRow = ({children}: {children: ReactElement[]}) => (
  <Box flexDirection="row" flexWrap="wrap">
    {children.map((tile) => (
      <Box key={tile.key} flexGrow={1} flexBasis="40%" maxWidth="45%" m={10}>
        {tile}
      </Box>
    ))}
  </Box>
)

interface Props {
  /**
   * Before the categories are loaded PlayScreenContent passes placeholders, each with one trivia
   * id, so that none is drawn as empty.
   */
  playCategories: readonly PlayCategory[]
  /** Where the child's next trivia is. */
  nextCategory?: PlayCategory
  childMemberId: string
}

/**
 * TileRow takes the key of each tile for the box around it, so category ids must be unique in the
 * list. Without a next category the comparison is with undefined, and no tile gets the badge.
 */
export const PlayCategoriesList = ({playCategories, nextCategory, childMemberId}: Props) => (
  <>
    <Text variant="hero" fontSize={14} textAlign="center" m={15} accessibilityRole="header">
      ALL TOPICS
    </Text>
    <TileRow>
      {playCategories.map((category) => (
        <PlayCategoryTile
          key={category.categoryId}
          playCategory={category}
          isNext={category.categoryId === nextCategory?.categoryId}
          childMemberId={childMemberId}
        />
      ))}
    </TileRow>
  </>
)
