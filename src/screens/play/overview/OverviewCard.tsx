import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {Card} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {useAppSelector} from '@/store/hooks'
import {
  selectIsTriviaOpen,
  selectLastCompletedAndNextAvailableTrivia,
  selectTriviaByTriviaId,
} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {useLockedIntroductionModal} from './useLockedIntroductionModal'

/** What a trivia is about that the child hasn't completed, and what it has to complete before. */
export const OverviewCard = () => {
  const {triviaId, childMemberId} = useScreenParams('TriviaOverview')
  const trivia = useAppSelector((state) => selectTriviaByTriviaId(state, triviaId))
  const isLocked = useAppSelector((state) => !selectIsTriviaOpen(state, childMemberId, triviaId))
  const {nextAvailableTrivia: next} = useAppSelector((state) =>
    selectLastCompletedAndNextAvailableTrivia(state, childMemberId),
  )
  useLockedIntroductionModal(isLocked)

  const open = ({triviaId, title}: PlayTrivia) =>
    navigate('Trivia', {triviaId, triviaTitle: title, childMemberId})

  if (!trivia) return null
  return (
    <Card>
      <Text variant="body1-book" textAlign="center" mb={10}>
        {trivia.description}
      </Text>
      <ZuntoButton label="See Full Trivia" onPress={() => open(trivia)} />
      {isLocked && next ? (
        <InformationMessage style={{marginTop: 10}}>
          <Text variant="body2">
            This trivia isn't currently available to your child. It will be unlocked when your child completes{' '}
            <Text variant="body2-bold" textDecoration="underline" role="link" onPress={() => open(next)}>
              {next.title}
            </Text>
            .
          </Text>
        </InformationMessage>
      ) : null}
    </Card>
  )
}
