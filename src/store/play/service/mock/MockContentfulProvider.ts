/*
 * Builds a small tree of categories, each with one trivia and its lesson, tip, question and
 * answers, once when the module loads. Links are already resolved here: include puts the same
 * object into its parent and into a shared list, and the provider hands out those lists as
 * includes.
 */
import type {ContentEntry, ContentProvider} from '../content/types'

/**
 * The first words must differ, since all ids of a topic are made from them; the position becomes
 * the category's index.
 */
const TOPICS = [
  'Earning',
  'Saving',
  'Needs and wants',
  'Cards and codes',
  'Prices and taxes',
  'Sharing',
  'Safe online',
  'Borrowing',
  'Making plans',
]

const linked: ContentEntry[] = []
const pictures: ContentEntry[] = []

const entry = (id: string, fields: ContentEntry['fields']): ContentEntry => ({sys: {id}, fields})

/** An entry that stands where it's linked and also among those that came along. */
const include = (id: string, fields: ContentEntry['fields'], list = linked) => {
  const included = entry(id, fields)
  list.push(included)
  return included
}

const category = (name: string, index: number) => {
  // 'Needs and wants' gives 'needs', and so 'needs-trivia' and 'needs-answer-1'.
  const id = name.split(' ')[0]?.toLowerCase() ?? name
  const image = include(`${id}-picture`, {file: {url: `//pictures.zunto.example/${id}.png`}}, pictures)
  const answers = ['By helping others', 'By waiting'].map((title, place) =>
    include(`${id}-answer-${place + 1}`, {name: title, title}),
  )
  const trivia = include(`${id}-trivia`, {
    name,
    title: `${name}: the basics`,
    description: 'Where to begin',
    level: 1,
    childTopCardContent: 'Are you ready?',
    summary: 'Now you know the basics.',
    lessons: [include(`${id}-lesson`, {name, title: name, image, content: 'Read this first.'})],
    tips: [include(`${id}-tip`, {name, image, content: 'Talk about it at dinner.'})],
    questions: [
      include(`${id}-question`, {
        name,
        title: 'How does it work?',
        explanation: 'Helping is what counts.',
        correctAnswer: answers[0],
        answers,
      }),
    ],
  })
  return entry(id, {index, name, image, disabledImage: image, trivias: [trivia]})
}

/**
 * This run also fills linked and pictures, so it has to come before a provider hands them out.
 */
const categories = TOPICS.map(category)
/**
 * Bare ids without fields, in the order of TOPICS; they must follow the same pattern as the ids in
 * category.
 */
const trivias = categories.map(({sys}) => ({sys: {id: `${sys.id}-trivia`}}))

/** Small fixed content in the form in which the content service delivers it. */
export class MockContentfulProvider implements ContentProvider {
  getCategoryEntries = async () => ({
    total: categories.length,
    skip: 0,
    limit: 100,
    items: categories,
    includes: {Entry: linked, Asset: pictures},
  })

  getTriviaOrderEntries = async () => ({total: 1, items: [entry('triviaOrder', {triviaOrder: trivias})]})
}
