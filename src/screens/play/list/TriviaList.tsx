/*
 * Lists the trivias of one category under a block with its picture and name. Dragging the list
 * feeds the rules of collapse.ts, which say when the block gives its room to the list and when it
 * returns; the header takes over the name meanwhile. The category and its trivias are read from
 * the store by the route's id, while usePlay tells whether the data is ready or lost and offers a
 * reload.
 */
import {StyleSheet, View, ScrollView} from 'react-native'
import {useRef, useState} from 'react'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {theme} from '@/design-system/theme/theme'
import {useSetHeader, useScreenParams} from '@/routing/screen'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {motion} from '@/platform/motion'
import {useLessMotion} from '@/platform/motion/useLessMotion'
import {useScrollDrag} from '@/platform/scrollDrag'
import {useAppSelector} from '@/store/hooks'
import {selectPlayCategoryByCategoryId, selectPlayTriviasByCategoryId} from '@/store/play/selectors'
import type {PlayCategory} from '@/store/play/types'
import {LessonPicture} from '../LessonPicture'
import {PlayError} from '../PlayError'
import {usePlay} from '../usePlay'
import {dragBegan, dragEnded, type Block} from './collapse'
import {TriviaCard} from './TriviaCard'

/** With a name of one line. */
const BLOCK_HEIGHT = 256

/**
 * Folded by style and not unmounted, so its height has two ends to move between; for those who
 * want less motion the eased height is left out. While folded it is hidden from screen readers
 * too.
 */
const CategoryBlock = ({category, isCollapsed}: {category?: PlayCategory; isCollapsed: boolean}) => {
  const isCalm = useLessMotion()
  return (
    <View
      style={[styles.block, !isCalm && layoutAnimation.easedHeight, isCollapsed && styles.collapsed]}
      aria-hidden={isCollapsed}
    >
      <LessonPicture path={category?.imagePath} width={200} height={200} />
      <Text variant="h1" textAlign="center" mb={30} accessibilityRole="header">
        {category?.name}
      </Text>
    </View>
  )
}

/** The header names the category while its picture is away. */
const useCollapsingBlock = (categoryName?: string) => {
  const setHeader = useSetHeader()
  // The ref holds what the next drag is compared with, including the offset, and changes without a
  // render. The state repeats just the part that the screen draws.
  const block = useRef<Block>({isCollapsed: false, offset: 0})
  const [isCollapsed, setIsCollapsed] = useState(false)

  // The new block is stored even if the picture stays as it was, because its offset may have
  // moved. Ending a drag at 300 keeps the picture away but makes 300 the place from which a way
  // back is measured.
  const become = (next: Block) => {
    const hasChanged = next.isCollapsed !== block.current.isCollapsed
    block.current = next
    if (!hasChanged) return
    // Asked for before the state changes, so that the coming layout is the one to be animated.
    if (!motion.isReduced()) layoutAnimation.animateNext()
    setIsCollapsed(next.isCollapsed)
    // While the picture is shown, or if the category has no name yet, the title is a single space.
    setHeader({headerTitle: (next.isCollapsed && categoryName) || ' '})
  }
  const drag = useScrollDrag({
    // A list counts as long if its content is higher than its visible part. A shorter one can't
    // take the picture away.
    onBegin: ({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}) =>
      become(dragBegan(block.current, contentOffset.y, contentSize.height > layoutMeasurement.height)),
    // From 300, a drag that ends at 80 leaves the picture away, as it isn't below 50; one that
    // ends at 0 brings it back.
    onEnd: ({nativeEvent: {contentOffset}}) => become(dragEnded(block.current, contentOffset.y)),
  })
  return {isCollapsed, drag}
}

/** The trivias of one topic, and how far a child has come with them. */
export const TriviaList = () => {
  const {categoryId, childMemberId} = useScreenParams('TriviaList')
  const category = useAppSelector((state) => selectPlayCategoryByCategoryId(state, categoryId))
  const trivias = useAppSelector((state) => selectPlayTriviasByCategoryId(state, categoryId))
  const {isReady, isLost, reload} = usePlay(childMemberId)
  const {isCollapsed, drag} = useCollapsingBlock(category?.name)

  // Stands after the hooks, so they run in the same order whether or not the data was lost.
  if (isLost) return <PlayError reload={reload} />
  return (
    <View style={styles.page}>
      <CategoryBlock category={category} isCollapsed={isCollapsed} />
      <ScrollView
        {...drag}
        scrollEventThrottle={16}
        style={styles.panel}
        contentContainerStyle={[styles.list, isCollapsed && styles.longer]}
      >
        <SkeletonArea connect={!isReady}>
          {trivias?.map((trivia, index) => (
            <TriviaCard key={index} trivia={trivia} number={index + 1} childMemberId={childMemberId} />
          ))}
        </SkeletonArea>
      </ScrollView>
    </View>
  )
}

/**
 * The extra padding adds up to 20 + 256 = 276 in place of the list's own 20, and is there just
 * while the block is folded.
 */
const styles = StyleSheet.create({
  block: {alignItems: 'center', overflow: 'hidden', maxHeight: BLOCK_HEIGHT + 60, paddingHorizontal: 20},
  collapsed: {maxHeight: 0, opacity: 0},
  page: {flex: 1},
  panel: {
    flex: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.colors.lightGrey,
  },
  list: {padding: 20, gap: 20},
  // As long a way as before, or a list that now fits could never be dragged back to the picture.
  longer: {paddingBottom: 20 + BLOCK_HEIGHT},
})
