/*
 * Loads a trivia by the route's params, puts its title in the header and hands it to the pages
 * once `WithTrivia` provides it.
 */
import {useEffect, useEffectEvent} from 'react'
import {useScreenParams, useSetHeader} from '@/routing/screen'
import {useKeepTriviaBookmark} from '../bookmark/useKeepTriviaBookmark'
import {WithTrivia} from '../WithTrivia'
import {TriviaPages} from './TriviaPages'

export const TriviaScreen = () => {
  const {triviaId, triviaTitle, childMemberId} = useScreenParams('Trivia')
  useKeepTriviaBookmark(triviaId, triviaTitle)
  // Wrapped as an effect event, so the header is set again only for a new title and not after
  // every render.
  const showTitle = useEffectEvent(useSetHeader())
  useEffect(() => showTitle({headerTitle: triviaTitle}), [triviaTitle])
  return (
    <WithTrivia triviaId={triviaId} childMemberId={childMemberId}>
      {(trivia) => (
        // What a game begins with is settled then; other pages are another game.
        <TriviaPages key={[triviaId, ...trivia.lessons, ...trivia.questions].join()} trivia={trivia} />
      )}
    </WithTrivia>
  )
}
