/*
 * Shows one trivia for one child: the result if the child has completed it, an introductory card
 * if not. The ids come from the screen's params, and WithTrivia hands over the trivia to draw.
 * Parents also get the tips, whose page changes are tracked.
 */
import {useEffect, useEffectEvent} from 'react'
import {ScrollView} from '@/components/containers'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {navigate} from '@/routing/navigation'
import {useScreenParams, useSetHeader} from '@/routing/screen'
import {analyticsService} from '@/core/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserParent} from '@/store/members/selectors'
import {selectIsTriviaCompleted} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {WithTrivia} from '../WithTrivia'
import {OverviewCard} from './OverviewCard'
import {TipsCarousel} from './TipsCarousel'
import {TriviaResult} from './TriviaResult'

const Overview = ({trivia: {triviaId, title}}: {trivia: PlayTrivia}) => {
  const {childMemberId} = useScreenParams('TriviaOverview')
  const isParent = useAppSelector(isCurrentUserParent)
  // Completion belongs to the child in the params, not to the current user, so a parent sees the
  // child's state.
  const isCompleted = useAppSelector((state) => selectIsTriviaCompleted(state, childMemberId, triviaId))
  // As an effect event the header setter needn't be a dependency, so the effect below runs on
  // mount and when the title changes, not on each render.
  const showTitle = useEffectEvent(useSetHeader())
  useEffect(() => showTitle({headerTitle: title}), [title])

  // A tip may be missing from a change, so its name and id fall back to empty strings in the
  // event.
  return (
    <ScrollView>
      <Box pb={60}>
        {isCompleted ? <TriviaResult /> : <OverviewCard />}
        {isParent ? (
          <TipsCarousel
            triviaId={triviaId}
            mt={20}
            onChanged={({tip, isForward}) =>
              analyticsService.trackEvent('tips_advanced', {
                triviaId,
                triviaName: title,
                childMemberId,
                direction: isForward ? 'forward' : 'back',
                tipTitle: tip?.name ?? '',
                tipId: tip?.tipId ?? '',
              })
            }
          />
        ) : null}
        {isCompleted ? (
          <Button
            variant="secondary"
            mt={20}
            onPress={() => navigate('Trivia', {triviaId, triviaTitle: title, childMemberId})}
          >
            See Full Trivia
          </Button>
        ) : null}
      </Box>
    </ScrollView>
  )
}

/** One trivia and one child from outside the game: what it is about, or how the child did. */
export const TriviaOverview = () => {
  const {triviaId, childMemberId} = useScreenParams('TriviaOverview')
  // The key remounts the overview when the trivia changes, so the tips carousel starts at its
  // first page again instead of keeping the old trivia's page.
  return (
    <WithTrivia triviaId={triviaId} childMemberId={childMemberId}>
      {(trivia) => <Overview key={triviaId} trivia={trivia} />}
    </WithTrivia>
  )
}
