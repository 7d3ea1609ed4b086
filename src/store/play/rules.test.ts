/*
 * Runs the play selectors against a store filled by sign-in actions and one load of play content,
 * so the rules are checked together with the order, the saved answers and the lookups they depend
 * on. The fixtures give three trivias one question apiece.
 */
import {signedInAs, storeAfter} from '../testing/renderWithStore'
import {
  selectCorrectAnswerIdsForTrivia,
  selectCorrectlyAnsweredCount,
  selectIsCorrectPlayAnswer,
  selectIsTriviaOpen,
  selectLastCompletedAndNextAvailableTrivia,
} from './selectors'

const trivia = (triviaId: string) => ({triviaId, questions: [`${triviaId}?`], tips: [], lessons: []})
/**
 * The right answer's own id, such as a=, isn't among the choices; a-yes counts as right because
 * both have the title 4.
 */
const question = (id: string) => ({correctAnswer: `${id}=`, answers: [`${id}-no`, `${id}-yes`]})
const answersOf = (id: string) => ({
  [`${id}=`]: {title: '4'},
  [`${id}-no`]: {title: '3'},
  [`${id}-yes`]: {title: '4'},
})

/**
 * The order names a trivia that has no record. Were it not skipped, saving a-no would leave no
 * next trivia instead of b.
 */
const content = {
  categories: {},
  trivias: {a: trivia('a'), b: trivia('b'), c: trivia('c')},
  questions: {'a?': question('a'), 'b?': question('b'), 'c?': question('c')},
  answers: {...answersOf('a'), ...answersOf('b'), ...answersOf('c')},
  lessons: {},
  tips: {},
  triviaOrder: ['a', 'unloaded', 'b', 'c'],
}

const stateWith = (cmsAnswerIds?: string[]) =>
  storeAfter(...signedInAs({memberId: 'Lou', cmsAnswerIds}), {
    type: 'GET_PLAY_DATA_SUCCESS',
    payload: content,
  }).getState()

// In the third row c is saved but b isn't: progress stops at the gap, so a is last and b is next,
// while c is open because it is completed.
test.each([
  [undefined, undefined, 'a', 'a'],
  [['a-no'], 'a', 'b', 'ab'],
  [['a-no', 'c-yes'], 'a', 'b', 'abc'],
  [['a-no', 'b-no', 'c-yes'], 'c', undefined, 'abc'],
])('after %j the last is %s, the next %s, and %s are open', (saved, last, next, open) => {
  const state = stateWith(saved)
  const {lastCompletedTrivia, nextAvailableTrivia} = selectLastCompletedAndNextAvailableTrivia(state, 'Lou')
  expect([lastCompletedTrivia?.triviaId, nextAvailableTrivia?.triviaId]).toEqual([last, next])
  expect(['a', 'b', 'c'].filter((id) => selectIsTriviaOpen(state, 'Lou', id)).join('')).toBe(open)
})

test('an answer that says the right thing is right, whichever entry it is', () => {
  const state = stateWith(['a-yes', 'b-no'])
  expect(selectIsCorrectPlayAnswer(state, 'a?', 'a-yes')).toBe(true)
  expect(selectIsCorrectPlayAnswer(state, 'a?', 'a-no')).toBe(false)
  expect(selectCorrectAnswerIdsForTrivia(state, 'a')).toEqual(['a-yes'])
  expect(['a', 'b', 'c'].map((id) => selectCorrectlyAnsweredCount(state, id, 'Lou'))).toEqual([1, 0, 0])
})
