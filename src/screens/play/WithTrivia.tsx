import type {ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Spinner} from '@/design-system/components/Spinner'
import {useAppSelector} from '@/store/hooks'
import {selectHasPlayRequestError, selectIsPlayReady, selectTriviaByTriviaId} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {PlayRetry} from './PlayRetry'

interface Props {
  triviaId: string
  childMemberId: string
  children: (trivia: PlayTrivia) => ReactNode
}

/** Shows a trivia once its content and the child's answers are there. */
export const WithTrivia = ({triviaId, childMemberId, children}: Props) => {
  const isReady = useAppSelector((state) => selectIsPlayReady(state, childMemberId))
  const trivia = useAppSelector((state) => selectTriviaByTriviaId(state, triviaId))
  const hasFailed = useAppSelector((state) => selectHasPlayRequestError(state, childMemberId))

  if (isReady && trivia) return children(trivia)
  if (isReady || hasFailed) return <PlayRetry childMemberId={childMemberId} />
  return (
    <Box flex={1} alignItems="center" justifyContent="center">
      <Image source="bookWormMonster" height={120} mb={20} />
      <Spinner isLoading size={40} variant="secondary" />
    </Box>
  )
}
