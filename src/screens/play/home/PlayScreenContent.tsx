import {useState, type ComponentProps} from 'react'
import {AnimatedScrollView} from '@/components/AnimatedScrollView'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {PullToRefresh} from '@/platform/refresh'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId, isCurrentUserParent} from '@/store/members/selectors'
import {loadPlay} from '@/store/play/actions'
import {
  selectHasPlayRequestError,
  selectIsPlayLoading,
  selectIsPlayReady,
  selectLastCompletedAndNextAvailableTrivia,
  selectPlayCategories,
  selectPlayCategoryByTriviaId,
} from '@/store/play/selectors'
import type {PlayCategory} from '@/store/play/types'
import {placeOf, useLoadOnOpen, type Loading} from '@/store/requests/useLoadOnOpen'
import {PlayError} from '../PlayError'
import {PlayCategoriesList} from './PlayCategoriesList'
import {TriviaCallToActionCard} from './TriviaCallToActionCard'

const PLACEHOLDERS = Array.from({length: 6}, (_, index): PlayCategory => ({
  categoryId: `${index}`,
  index,
  name: 'Loading...',
  imagePath: 'loading',
  disabledImagePath: '',
  trivias: ['loading'],
}))

interface PlayScreenBodyProps extends Pick<ComponentProps<typeof AnimatedScrollView>, 'ref' | 'onScroll'> {
  /** Empty while there is nobody to show. */
  childMemberId: string
  loading: Loading
}

/** The call to the next trivia, and all topics. */
const PlayScreenBody = ({childMemberId, loading, ...scroll}: PlayScreenBodyProps) => {
  const categories = useAppSelector(selectPlayCategories)
  const isLoading = useAppSelector(selectIsPlayLoading) || !childMemberId
  // Before the child's answers are there, everything looks as if nothing had been played yet.
  const isReady = useAppSelector((state) => selectIsPlayReady(state, childMemberId))
  // Only then the call has its height: topics that are read already would move.
  const [hasOpened, setOpened] = useState(isReady)
  if (isReady && !hasOpened) setOpened(true)
  const nextCategory = useAppSelector((state) => {
    const next = selectLastCompletedAndNextAvailableTrivia(state, childMemberId).nextAvailableTrivia
    return isReady && next ? selectPlayCategoryByTriviaId(state, next.triviaId) : undefined
  })

  // Only an answer clears the error: a new try that has just begun doesn't.
  const isFailing = useAppSelector((state) => selectHasPlayRequestError(state, childMemberId))
  const [hasFailed, setFailed] = useState(isFailing)
  if (hasFailed !== isFailing && (isFailing || !isLoading)) setFailed(isFailing)

  if (hasFailed || placeOf(loading, isReady) === 'lost') return <PlayError reload={loading.reload} />
  return (
    <AnimatedScrollView
      {...scroll}
      contentContainerStyle={{padding: 10}}
      refreshControl={<PullToRefresh refreshing={isLoading} onRefresh={() => void loading.reload()} />}
    >
      <SkeletonArea connect={!isReady}>
        <TriviaCallToActionCard childMemberId={childMemberId} />
      </SkeletonArea>
      <SkeletonArea connect={!hasOpened || !categories}>
        <PlayCategoriesList
          playCategories={categories ?? PLACEHOLDERS}
          nextCategory={nextCategory}
          childMemberId={childMemberId}
        />
      </SkeletonArea>
    </AnimatedScrollView>
  )
}

type Props = Omit<PlayScreenBodyProps, 'childMemberId' | 'loading'> & {
  /** For a parent: the child to look at, empty until one is chosen. Children see their own home. */
  childMemberId?: string
}

/** The Play home of one child. */
export const PlayScreenContent = ({childMemberId, ...scroll}: Props) => {
  const memberId = useAppSelector(getCurrentUserMemberId)
  const isParent = useAppSelector(isCurrentUserParent)
  const shownMemberId = childMemberId || (isParent ? '' : memberId)
  const loading = useLoadOnOpen(shownMemberId, () => loadPlay(childMemberId))
  return <PlayScreenBody {...scroll} childMemberId={shownMemberId} loading={loading} />
}
