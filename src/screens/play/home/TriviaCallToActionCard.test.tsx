/*
 * Puts the home card on screen over a store that has a signed-in family and loaded play data, then
 * reads back what a child or a parent is told. The trivia order and the child's answer ids steer
 * the outcome: between them they decide whether a trivia comes next, is completed, or doesn't
 * exist.
 */
import {screen} from '@testing-library/react-native'
import {UserType} from '@/store/members/types'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {TriviaCallToActionCard} from './TriviaCallToActionCard'

const trivia = {triviaId: 'goals', title: 'Goals', childTopCardContent: 'Ready?', questions: ['sum']}
const content = {
  categories: {},
  trivias: {goals: trivia},
  questions: {sum: {answers: ['four']}},
  answers: {},
  lessons: {},
  tips: {},
}
const child = {memberId: 'Lou', userType: UserType.Child, firstName: 'Louise', nickName: 'Lou'}

/**
 * A child signs in alone, a parent together with the child, and the play data is loaded after
 * them.
 */
const draw = (who: UserType, triviaOrder: string[], cmsAnswerIds: string[]) => {
  const lou = {...child, cmsAnswerIds}
  const parent = {memberId: 'Ann', userType: UserType.Parent}
  const family = who === 'Child' ? signedInAs(lou) : signedInAs(parent, lou)
  const loaded = {type: 'GET_PLAY_DATA_SUCCESS' as const, payload: {...content, triviaOrder}}
  renderWithStore(<TriviaCallToActionCard childMemberId="Lou" />, storeAfter(...family, loaded))
}

test.each<[UserType, 'next' | 'all done', (string | RegExp)[], string | undefined]>([
  ['Child', 'next', ['New trivia!', 'Goals is now available.', 'Ready?'], 'Get Started'],
  ['Child', 'all done', ["You're all caught up!", 'A new trivia will be released soon.'], undefined],
  ['Parent', 'next', ["What's new?", /^Next up for Lou is Goals/], "See What Your Child's Learning"],
  ['Parent', 'all done', ['All caught up!', 'Lou has recently completed the trivia Goals.'], 'See Results'],
])('what a %s is told of what is %s', (who, progress, texts, action) => {
  // With no answers "goals" is still next; with "four", the one answer listed for its question
  // "sum", it counts as completed.
  draw(who, ['goals'], progress === 'next' ? [] : ['four'])
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy()
  // The query returns an empty list where nothing matches, so a card without a button can be
  // checked too.
  expect(screen.queryAllByRole('button')).toHaveLength(action ? 1 : 0)
  if (action) expect(screen.getByText(action)).toBeTruthy()
})

test('a parent is told nothing where there is nothing to play', () => {
  draw('Parent', [], [])
  expect(screen.toJSON()).toBeNull()
})
