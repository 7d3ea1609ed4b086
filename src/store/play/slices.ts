import {handleActions} from '../handleActions'
import type {PlayData} from './types'

/** One load replaces all play content together, so that no slice mixes two of them. */
const contentOf = <State>(initialState: State, read: (content: PlayData) => State) =>
  handleActions<State>(initialState, {GET_PLAY_DATA_SUCCESS: (_, {payload}) => read(payload)})

/** Null until content has been loaded. */
export const playCategories = contentOf<PlayData['categories'] | null>(null, ({categories}) => categories)
export const playTrivias = contentOf<PlayData['trivias']>({}, ({trivias}) => trivias)
export const playTriviaOrder = contentOf<PlayData['triviaOrder']>([], ({triviaOrder}) => triviaOrder)
export const playLessons = contentOf<PlayData['lessons']>({}, ({lessons}) => lessons)
export const playQuestions = contentOf<PlayData['questions']>({}, ({questions}) => questions)
export const playAnswers = contentOf<PlayData['answers']>({}, ({answers}) => answers)
export const playTips = contentOf<PlayData['tips']>({}, ({tips}) => tips)
