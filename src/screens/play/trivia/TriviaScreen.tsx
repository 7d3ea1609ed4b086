import {useScreenParams} from '@/navigation/screen'
import {useKeepTriviaBookmark} from '../bookmark/useKeepTriviaBookmark'
import {WithTrivia} from '../WithTrivia'
import {TriviaPages} from './TriviaPages'

export const TriviaScreen = () => {
  const {triviaId, triviaTitle, childMemberId} = useScreenParams('Trivia')
  useKeepTriviaBookmark(triviaId, triviaTitle)
  return (
    <WithTrivia triviaId={triviaId} childMemberId={childMemberId}>
      {(trivia) => (
        // What a game begins with is settled then; other pages are another game.
        <TriviaPages key={[triviaId, ...trivia.lessons, ...trivia.questions].join()} trivia={trivia} />
      )}
    </WithTrivia>
  )
}
