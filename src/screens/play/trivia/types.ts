import type {StepProps} from '@/components/form-flow/StepFlow'
import type {FormData} from '@/components/form-flow/types'
import type {ImageName} from '@/design-system/assets/images'
import type {ServerActionState} from '@/store/requests/useServerAction'
import type {PlayLesson} from '@/store/play/types'

/** What a child hears about an answer: one for a right, one for a wrong one. */
export interface AnswerReaction {
  cheer: Record<'correct' | 'incorrect', string>
  monster: Record<'correct' | 'incorrect', ImageName>
}

/** What all pages of a trivia that is being played share. */
export interface TriviaGame {
  lessons: readonly PlayLesson[]
  questionIds: readonly string[]
  /** One for each question. */
  reactions: readonly AnswerReaction[]
  /** The chosen answers by their questions. */
  answeredQuestions: Readonly<Record<string, string>>
  answerQuestion: (questionId: string, answerId: string) => void
  /** What the last page leads to. */
  finish: () => Promise<void>
  /** Sends the answers of a first completion, before the results are shown. */
  save: {request: ServerActionState; onDone: () => void; onRefused: () => void}
}

export type TriviaPageProps = StepProps<FormData, TriviaGame>
