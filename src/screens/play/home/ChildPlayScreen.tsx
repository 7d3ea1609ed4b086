import {useChildTriviaBookmark} from '../bookmark/useChildTriviaBookmark'
import {PlayScreenContent} from './PlayScreenContent'

/** A child's Play tab. Home looks for a trivia that was left today; this one for those before. */
export const ChildPlayScreen = () => {
  useChildTriviaBookmark(24)
  return <PlayScreenContent />
}
