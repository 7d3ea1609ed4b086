import type {PlayAnswer, PlayQuestion, PlayTrivia} from './types'

type Questions = Record<string, PlayQuestion>
type Answers = Record<string, PlayAnswer>

/** The answer that a member saved for each question of a trivia. */
export const answeredQuestions = (
  trivia: PlayTrivia | undefined,
  questions: Questions,
  saved: string[] = [],
): Record<string, string> => {
  const chosen = new Set(saved)
  return Object.fromEntries(
    (trivia?.questions ?? []).flatMap((questionId) => {
      const answerId = questions[questionId]?.answers.find((id) => chosen.has(id))
      return answerId ? [[questionId, answerId]] : []
    }),
  )
}

/** Answers are saved when a trivia is finished, so a single one tells that it was. */
export const isCompleted = (trivia: PlayTrivia | undefined, questions: Questions, saved?: string[]) =>
  Object.keys(answeredQuestions(trivia, questions, saved)).length > 0

/** How far a member has come without a gap, and what comes next. */
export const progress = (
  order: string[],
  trivias: Record<string, PlayTrivia>,
  questions: Questions,
  saved?: string[],
): {lastCompletedTrivia?: PlayTrivia; nextAvailableTrivia?: PlayTrivia} => {
  const firstOpen = order.findIndex((triviaId) => !isCompleted(trivias[triviaId], questions, saved))
  const next = firstOpen < 0 ? order.length : firstOpen
  return {
    lastCompletedTrivia: trivias[order[next - 1] ?? ''],
    nextAvailableTrivia: trivias[order[next] ?? ''],
  }
}

/** The right answer is an entry of its own, so answers are compared by what they say. */
export const isSameAnswer = (answers: Answers, one = '', other = '') =>
  !!answers[one] && answers[one].title === answers[other]?.title

export const correctAnswerIds = (trivia: PlayTrivia | undefined, questions: Questions, answers: Answers) =>
  (trivia?.questions ?? []).map((questionId) =>
    questions[questionId]?.answers.find((id) =>
      isSameAnswer(answers, questions[questionId]?.correctAnswer, id),
    ),
  )
