/*
 * Describes what the results pages gather and what each is given.
 */
import type {IFormFlowComponentProps} from '@/components/form-flow/types'
import type {PlayTrivia} from '@/store/play/types'
import type {FeedbackKey} from './Feedback'

export interface ResultsData {
  /**
   * Not chosen until the feedback page, so earlier pages can't count on it.
   */
  enumFeedback: FeedbackKey
}

export interface ResultsPageProps extends Omit<IFormFlowComponentProps<ResultsData>, 'ItemComponent'> {
  childMemberId: string
  trivia?: PlayTrivia
  correctlyAnsweredCount: number
  isCompletingTrivia: boolean
  onResultsRevealed: () => void
  onExitResults: () => void
}
