/*
 * Finds slips in the finished play records and returns them as messages or ids, leaving the
 * reporting to its caller. Duplicates are sought among the children of categories, trivias and
 * questions and within the trivia order; unused entries are those whose ids appear in none of the
 * records or the order.
 */
import {Config} from '@/core/config/Config'
import type {PlayContent, PlayData} from '../../types'
import type {ContentEntry} from './types'

interface Parent {
  id: string
  children: string[]
}

const repeated = (child: string, parent: string, parents: Parent[]) => {
  // One set serves all the parents, so a child is also found when it stands under two of them.
  const met = new Set<string>()
  return parents.flatMap(({id, children}) =>
    children.flatMap((childId) => {
      // The first sight passes and each later one is reported with the parent where it was met: a
      // child in the lists of a and then b gives one message, naming b.
      if (met.has(childId))
        return [`Duplicate ${child} for ${child}Id=[${childId}] inside ${parent}Id=[${id}]`]
      met.add(childId)
      return []
    }),
  )
}

/** What stands in two lists, or twice in one. */
export const duplicatesInParents = ({categories, trivias, questions}: PlayContent) => {
  // The child's name plus s is the key of its list in a trivia, so question reads questions.
  const inTrivias = (child: 'question' | 'lesson' | 'tip') =>
    repeated(
      child,
      'trivia',
      Object.values(trivias).map((trivia) => ({id: trivia.triviaId, children: trivia[`${child}s`]})),
    )
  return [
    ...repeated(
      'trivia',
      'category',
      Object.values(categories).map((category) => ({id: category.categoryId, children: category.trivias})),
    ),
    ...inTrivias('question'),
    ...inTrivias('lesson'),
    ...inTrivias('tip'),
    ...repeated(
      'answer',
      'question',
      Object.values(questions).map((question) => ({id: question.questionId, children: question.answers})),
    ),
  ]
}

/**
 * A later copy has an index other than the first one, and the set merges the copies: a, b, a, a
 * gives a once.
 */
export const duplicatesInOrder = (order: string[]) => [
  ...new Set(order.filter((id, index) => order.indexOf(id) !== index)),
]

/** What authors wrote and nobody can reach. */
export const unusedEntries = ({triviaOrder, ...maps}: PlayData, all?: ContentEntry[]) => {
  // An absent list can't be compared, so that is reported itself instead of passing for a result
  // without unused entries.
  if (!all) return ['All entries is null. Should not happen.']
  // No category leads to the entry that holds the order.
  const used = new Set([Config.TRIVIA_ORDER_ID, ...triviaOrder, ...Object.values(maps).flatMap(Object.keys)])
  // An entry counts as used if it has a record or stands in the order, so a question that was
  // skipped on load turns up here as unused.
  return all.flatMap(({sys}) => {
    if (!sys.id) return ['Item does not have an id. Should not happen.']
    return used.has(sys.id) ? [] : [`Entity with id=[${sys.id}] is not being used.`]
  })
}
