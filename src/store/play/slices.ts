import {handleActions} from '../handleActions'
import type {PlayAnswer, PlayCategory, PlayLesson, PlayQuestion, PlayTip, PlayTrivia} from './types'

/** One load replaces all play content together, so that no slice mixes two of them. */
const contentOf = <State>(initialState: State, field: string) =>
  handleActions<State>(initialState, {GET_PLAY_DATA_SUCCESS: (_, {payload}) => payload[field]})

/** Null until content has been loaded. */
export const playCategories = contentOf<Record<string, PlayCategory> | null>(null, 'categories')
export const playTrivias = contentOf<Record<string, PlayTrivia>>({}, 'trivias')
export const playTriviaOrder = contentOf<string[]>([], 'triviaOrder')
export const playLessons = contentOf<Record<string, PlayLesson>>({}, 'lessons')
export const playQuestions = contentOf<Record<string, PlayQuestion>>({}, 'questions')
export const playAnswers = contentOf<Record<string, PlayAnswer>>({}, 'answers')
export const playTips = contentOf<Record<string, PlayTip>>({}, 'tips')
