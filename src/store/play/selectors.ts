import {createSelector} from 'reselect'
import {getMemberCmsAnswerIds} from '../members/selectors'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import {answeredQuestions, correctAnswerIds, isCompleted, isSameAnswer, progress} from './rules'
import type {PlayLesson, PlayTip} from './types'

// The content as it was loaded

export const pluckPlayCategories = (state: RootState) => state.playCategories
export const pluckPlayTrivias = (state: RootState) => state.playTrivias
export const pluckPlayLessons = (state: RootState) => state.playLessons
export const pluckPlayQuestions = (state: RootState) => state.playQuestions
export const pluckPlayAnswers = (state: RootState) => state.playAnswers
export const pluckPlayTriviaOrder = (state: RootState) => state.playTriviaOrder
export const pluckPlayTips = (state: RootState) => state.playTips

// Its parts

export const selectPlayCategoryByCategoryId = (state: RootState, categoryId: string) =>
  state.playCategories?.[categoryId]
export const selectTriviaByTriviaId = (state: RootState, triviaId: string) => state.playTrivias[triviaId]
export const selectPlayQuestionByQuestionId = (state: RootState, questionId: string) =>
  state.playQuestions[questionId]
export const selectPlayAnswerByAnswerId = (state: RootState, answerId: string) => state.playAnswers[answerId]
export const selectPlayQuestionIdsByTriviaId = (state: RootState, triviaId: string) =>
  selectTriviaByTriviaId(state, triviaId)?.questions
/** For use beside selectors whose second argument is a member. */
export const selectSecondArgumentTriviaByTriviaId = (
  state: RootState,
  _memberId: unknown,
  triviaId: string,
) => selectTriviaByTriviaId(state, triviaId)

/** Null until content has been loaded. */
export const selectPlayCategories = createSelector(
  pluckPlayCategories,
  (categories) => categories && Object.values(categories).sort((one, other) => one.index - other.index),
)

export const selectPlayCategoryByTriviaId = (state: RootState, triviaId: string) =>
  Object.values(state.playCategories ?? {}).find(({trivias}) => trivias.includes(triviaId))

export const selectPlayTriviaOrder = createSelector(
  pluckPlayTriviaOrder,
  pluckPlayTrivias,
  (order, trivias) => order.filter((triviaId) => trivias[triviaId]),
)

export const selectPlayTriviasByCategoryId = createSelector(
  selectPlayCategoryByCategoryId,
  pluckPlayTrivias,
  (category, trivias) => category?.trivias.flatMap((triviaId) => trivias[triviaId] ?? []),
)

export const selectPlayLessonsByTriviaId = createSelector(
  selectTriviaByTriviaId,
  pluckPlayLessons,
  (trivia, lessons): PlayLesson[] => trivia?.lessons.flatMap((lessonId) => lessons[lessonId] ?? []) ?? [],
)

export const selectPlayTipsByTriviaId = createSelector(
  selectTriviaByTriviaId,
  pluckPlayTips,
  (trivia, tips): PlayTip[] => trivia?.tips.flatMap((tipId) => tips[tipId] ?? []) ?? [],
)

// How a member gets on

export const selectIsTriviaCompleted = createSelector(
  selectSecondArgumentTriviaByTriviaId,
  pluckPlayQuestions,
  getMemberCmsAnswerIds,
  isCompleted,
)

/** The first trivia of the order that the member hasn't completed is the next one. */
export const selectLastCompletedAndNextAvailableTrivia = createSelector(
  selectPlayTriviaOrder,
  pluckPlayTrivias,
  pluckPlayQuestions,
  getMemberCmsAnswerIds,
  progress,
)

/** A trivia opens when it is the member's next one, and stays open once it is completed. */
export const selectIsTriviaOpen = (state: RootState, memberId: string, triviaId: string) =>
  selectIsTriviaCompleted(state, memberId, triviaId) ||
  selectLastCompletedAndNextAvailableTrivia(state, memberId).nextAvailableTrivia?.triviaId === triviaId

export const selectAnsweredQuestionsForTriviaId = createSelector(
  selectSecondArgumentTriviaByTriviaId,
  pluckPlayQuestions,
  getMemberCmsAnswerIds,
  answeredQuestions,
)

// Right and wrong

export const selectIsCorrectPlayAnswer = (state: RootState, questionId: string, answerId: string) =>
  isSameAnswer(state.playAnswers, state.playQuestions[questionId]?.correctAnswer, answerId)

/** One for each question; a question without a right answer keeps its place. */
export const selectCorrectAnswerIdsForTrivia = createSelector(
  selectTriviaByTriviaId,
  pluckPlayQuestions,
  pluckPlayAnswers,
  correctAnswerIds,
)

const savedBySecond = (state: RootState, _triviaId: string, memberId: string) =>
  getMemberCmsAnswerIds(state, memberId)

export const selectCorrectlyAnsweredCount = createSelector(
  selectCorrectAnswerIdsForTrivia,
  savedBySecond,
  (correctIds, saved) => new Set(correctIds.filter((answerId) => answerId && saved?.includes(answerId))).size,
)

export const selectDidChildAnswerQuestionCorrectly = (
  state: RootState,
  triviaId: string,
  memberId: string,
  index: number,
) => {
  const answerId = selectCorrectAnswerIdsForTrivia(state, triviaId)[index]
  return !!answerId && !!getMemberCmsAnswerIds(state, memberId)?.includes(answerId)
}

// Loading

const content = requestState('GET_PLAY_DATA')
const savedAnswers = requestState('CHILDREN/GET_CHILD_TRIVIA_ANSWERS')

/** What a trivia starts with is settled when it opens, so it waits for the lessons and the member's answers. */
export const selectIsPlayReady = (state: RootState, memberId: string) =>
  state.playCategories !== null && getMemberCmsAnswerIds(state, memberId) !== undefined

/** Whether the lessons, or this member's answers, couldn't be read, whoever asked for them. */
export const selectHasPlayRequestError = (state: RootState, memberId: string) =>
  content.hasFailed(state) || savedAnswers.errors(state).some((failure) => failure.memberId === memberId)

export const selectIsPlayLoading = (state: RootState) =>
  content.isLoading(state) || savedAnswers.isLoading(state)

export const selectIsChildTriviaAnswersSaving = requestState('CHILDREN/SAVE_CHILD_TRIVIA_ANSWERS').isLoading
