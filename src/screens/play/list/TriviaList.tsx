import {StyleSheet, View} from 'react-native'
import {LongList} from '@/components/lists/LongList'
import {theme} from '@/design-system/theme/theme'
import {useScreenParams} from '@/navigation/screen'
import {useAppSelector} from '@/store/hooks'
import {
  selectIsPlayReady,
  selectPlayCategoryByCategoryId,
  selectPlayTriviasByCategoryId,
} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {BLOCK_HEIGHT, CategoryBlock} from './CategoryBlock'
import {TriviaCard} from './TriviaCard'
import {useCollapsingBlock} from './useCollapsingBlock'

interface Row {
  trivia: PlayTrivia
  number: number
}

/** Its authors may have listed a trivia twice. */
const keyOf = ({number}: Row) => `${number}`

/** The trivias of one topic, and how far a child has come with them. */
export const TriviaList = () => {
  const {categoryId, childMemberId} = useScreenParams('TriviaList')
  const category = useAppSelector((state) => selectPlayCategoryByCategoryId(state, categoryId))
  const trivias = useAppSelector((state) => selectPlayTriviasByCategoryId(state, categoryId))
  const rows = (trivias ?? []).map((trivia, index) => ({trivia, number: index + 1}))
  const isReady = useAppSelector((state) => selectIsPlayReady(state, childMemberId))
  const {isCollapsed, drag} = useCollapsingBlock(category?.name)

  return (
    <View style={styles.page}>
      <CategoryBlock category={category} isCollapsed={isCollapsed} />
      <View style={styles.panel}>
        <LongList
          {...drag}
          sections={[{data: rows}]}
          keyOf={keyOf}
          renderRow={({trivia, number}: Row) => (
            <TriviaCard trivia={trivia} number={number} childMemberId={childMemberId} />
          )}
          isSkeleton={!isReady}
          sides={20}
          // As long a way as before, or a list that now fits could never be dragged back to the picture.
          contentContainerStyle={{paddingTop: 20, paddingBottom: isCollapsed ? BLOCK_HEIGHT : 0}}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.colors.lightGrey,
  },
})
