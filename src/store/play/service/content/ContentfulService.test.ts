/*
 * Feeds the service small deliveries in the shape of the content service and checks both the
 * records it makes and the messages it reports. Each test passes its changes to load, which
 * resolves the links of the categories, starts the service and spies on error tracking. The cases
 * separate slips that are reported and survived from those that reject the load.
 */
import {Config} from '@/core/config/Config'
import {errorTracking} from '@/platform/errorTracking'
import {resolveLinks} from './contentClient'
import {ContentfulService} from './ContentfulService'

/**
 * A link carries an id but no fields; resolveLinks puts the target in its place if it was
 * delivered.
 */
const entryLink = (id: string) => ({sys: {type: 'Link', linkType: 'Entry', id}})
const picture = {sys: {type: 'Link', linkType: 'Asset', id: 'picture'}}
const entry = (id: string, fields: Record<string, unknown>) => ({sys: {id}, fields})
const answer = (id: string, title: string) => entry(id, {name: id, title})

const category = {index: 1, name: 'Saving', image: picture, disabledImage: picture}
const trivia = {
  name: 'goals',
  title: 'Goals',
  description: 'Why save',
  childTopCardContent: 'Ready?',
  summary: 'Save first',
}
/**
 * The right answer is an entry apart from the choices. It matches the choice four by its title, 4,
 * and not by its id.
 */
const question = {
  name: 'q',
  title: '2 + 2',
  explanation: 'Count',
  correctAnswer: entryLink('right'),
  answers: [entryLink('three'), entryLink('four')],
}

/** The service's answer: links everywhere, their targets beside the items. */
const delivered = (changes: Record<string, object> = {}) => {
  // A change under an existing id replaces that entry whole, which is why the cases spread trivia
  // or question first. Changes to saving are merged into the category below instead.
  const entries = {
    goals: {...trivia, questions: [entryLink('sum')]},
    sum: question,
    right: {name: 'right', title: '4'},
    three: {name: 'three', title: '3'},
    four: {name: 'four', title: '4'},
    ...changes,
  }
  // The category also links to gone, which has no target among the includes, so that every load
  // covers a trivia that wasn't delivered.
  return {
    total: 1,
    items: [
      entry('saving', {...category, trivias: [entryLink('goals'), entryLink('gone')], ...changes.saving}),
    ],
    includes: {
      Entry: Object.entries(entries).map(([id, fields]) => entry(id, {...fields})),
      Asset: [entry('picture', {file: {url: '//pictures.example/a.png'}})],
    },
  }
}

/**
 * These links are left unresolved, as the service reads nothing but their ids.
 */
const order = {triviaOrder: [entryLink('goals')]}

const load = (changes?: Record<string, object>, orderFields: Record<string, unknown> = order) => {
  // The reset drops reports of earlier tests, so that a case can expect an exact list.
  const reported = jest.spyOn(errorTracking, 'captureException').mockReset()
  const service = new ContentfulService({
    getCategoryEntries: async () => resolveLinks(delivered(changes)),
    getTriviaOrderEntries: async () => ({
      total: 1,
      items: [entry('order', orderFields)],
    }),
    // Used in lesson preview alone. The entry right is known to the loaded content, while orphan
    // is not.
    getAllEntries: async () => [answer('right', '4'), answer('orphan', 'x')],
  })
  // A function, because the reports are complete only once the load has settled; call it after
  // awaiting loaded.
  const reports = () => reported.mock.calls.map(([error]) => (error as Error).message)
  return {loaded: service.getNormalizedPlayData(), reports}
}

test('linked content becomes plain records, and what is not there is left out', async () => {
  const {loaded, reports} = load()
  expect(await loaded).toMatchObject({
    categories: {saving: {trivias: ['goals'], imagePath: 'https://pictures.example/a.png'}},
    trivias: {goals: {questions: ['sum'], lessons: [], tips: []}},
    questions: {sum: {correctAnswer: 'right', answers: ['three', 'four']}},
    answers: {right: {title: '4'}, three: {title: '3'}, four: {title: '4'}},
    triviaOrder: ['goals'],
  })
  // The trivia gone is dropped without a report, unlike a question or an answer that lacks its
  // fields.
  expect(reports()).toEqual([])
})

// Each row makes one slip and expects exactly one report. In the second row the choice four now
// says 5, so no choice has the title 4 of the right answer; in the fourth the category's
// disabledImage is still there, so one picture is reported and not two.
test.each<[string, Record<string, object>, string]>([
  [
    'a bare question',
    {goals: {...trivia, questions: [entryLink('lost'), entryLink('sum')]}},
    'Missing fields for question with trivia id=[goals]',
  ],
  [
    'no right answer to choose',
    {four: {name: 'four', title: '5'}},
    'Missing correct answer id for question id =[sum]',
  ],
  ['a missing text', {sum: {...question, explanation: undefined}}, 'Missing field for required id: sum'],
  ['a missing picture', {saving: {image: undefined}}, 'Missing file url for id: saving'],
  [
    'an answer listed twice',
    {sum: {...question, answers: [entryLink('four'), entryLink('four')]}},
    'Duplicate answer for answerId=[four] inside questionId=[sum]',
  ],
])('%s is reported, and the question can still be played', async (_, changes, report) => {
  const {loaded, reports} = load(changes)
  expect((await loaded).trivias.goals?.questions).toEqual(['sum'])
  expect(reports()).toEqual([report])
})

// The link to the right answer exists but its target doesn't. The question is then left out of
// both the trivia and the question records, so no id points to a missing record.
test('a question whose right answer was not delivered is skipped', async () => {
  const {loaded, reports} = load({sum: {...question, correctAnswer: entryLink('lost')}})
  const {trivias, questions} = await loaded
  expect([trivias.goals?.questions, questions]).toEqual([[], {}])
  expect(reports()).toEqual(['Missing fields for correct answer with question id=[sum]'])
})

// Here the field itself is absent, not just the target of a link, and that rejects the promise
// instead of leaving the question out.
test.each<[string, Record<string, object>, Record<string, unknown>]>([
  ['a question without a right answer', {sum: {...question, correctAnswer: undefined}}, order],
  ['a question without answers', {sum: {...question, answers: undefined}}, order],
  ['an order without a list', {}, {}],
])('%s fails the whole load', async (_, changes, orderFields) => {
  await expect(load(changes, orderFields).loaded).rejects.toThrow()
})

test('authors learn of entries that nobody can reach', async () => {
  // The service reads this flag before fetching and again after building the records, so it has to
  // stay on until the load has been awaited.
  Object.assign(Config, {isLessonPreview: true})
  const {loaded, reports} = load()
  await loaded
  Object.assign(Config, {isLessonPreview: false})
  // The entry right isn't reported although no question lists it as a choice, because right
  // answers are stored among the answer records too.
  expect(reports()).toEqual(['Entity with id=[orphan] is not being used.'])
})
