/*
 * Picks one of three views from what usePlay reports and from the trivia found in the store: the
 * caller's content, an error page with a reload, or a waiting picture. The content is a function,
 * so it runs only with a trivia that exists.
 */
import type {ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Spinner} from '@/design-system/components/Spinner'
import {useAppSelector} from '@/store/hooks'
import {selectTriviaByTriviaId} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {PlayError} from './PlayError'
import {usePlay} from './usePlay'

interface Props {
  triviaId: string
  childMemberId: string
  children: (trivia: PlayTrivia) => ReactNode
}

/** Shows a trivia once its content and the child's answers are there. */
export const WithTrivia = ({triviaId, childMemberId, children}: Props) => {
  const {isReady, isLost, reload} = usePlay(childMemberId)
  const trivia = useAppSelector((state) => selectTriviaByTriviaId(state, triviaId))

  if (isReady && trivia) return children(trivia)
  // Ready without a trivia means that nothing in the store has this id; waiting on wouldn't help.
  if (isReady || isLost) return <PlayError reload={reload} />
  return (
    <Box flex={1} alignItems="center" justifyContent="center">
      <Image source="bookWormMonster" height={120} mb={20} />
      <Spinner isLoading size={40} variant="secondary" />
    </Box>
  )
}
