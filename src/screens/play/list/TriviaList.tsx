import {ScrollView, StyleSheet, View} from 'react-native'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {theme} from '@/design-system/theme/theme'
import {useScreenParams} from '@/navigation/screen'
import {useAppSelector} from '@/store/hooks'
import {
  selectHasPlayRequestError,
  selectIsPlayReady,
  selectPlayCategoryByCategoryId,
  selectPlayTriviasByCategoryId,
} from '@/store/play/selectors'
import {PlayRetry} from '../PlayRetry'
import {BLOCK_HEIGHT, CategoryBlock} from './CategoryBlock'
import {TriviaCard} from './TriviaCard'
import {useCollapsingBlock} from './useCollapsingBlock'

/** The trivias of one topic, and how far a child has come with them. */
export const TriviaList = () => {
  const {categoryId, childMemberId} = useScreenParams('TriviaList')
  const category = useAppSelector((state) => selectPlayCategoryByCategoryId(state, categoryId))
  const trivias = useAppSelector((state) => selectPlayTriviasByCategoryId(state, categoryId))
  const isReady = useAppSelector((state) => selectIsPlayReady(state, childMemberId))
  const hasFailed = useAppSelector((state) => selectHasPlayRequestError(state, childMemberId))
  const {isCollapsed, drag} = useCollapsingBlock(category?.name)

  if (hasFailed && !isReady) return <PlayRetry childMemberId={childMemberId} />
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

const styles = StyleSheet.create({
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
