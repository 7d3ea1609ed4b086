/*
 * Translates the topics, as their authors write them, into a flat list of entries that refer to
 * each other by links. The write functions go from topic to trivia to lessons, questions and tips;
 * each one adds its entry to the shared list and hands back a link, which the level above puts
 * into its fields. All of this happens once, while the module loads, so importers find a finished
 * space. The order in which trivias unlock is written last, as an entry of its own.
 */
import type {Lesson, Question, Text, Tip, Topic, Trivia} from './lessons'
import {toDocument} from './richText'
import {topics} from './topics'

/**
 * A reference by id, not the target itself. Nothing here checks that the target exists, so a
 * mistyped id shows only when somebody follows the link.
 */
export interface Link {
  sys: {type: 'Link'; linkType: 'Entry' | 'Asset'; id: string}
}

/**
 * The fields depend on the content type and are left unknown, so readers have to cast them, and
 * the compiler won't notice when a field is renamed here.
 */
export interface Entry {
  sys: {type: 'Entry'; id: string; contentType: {sys: {id: string}}}
  fields: Record<string, unknown>
}

/** All entries of the lessons' space, in the order in which they were written. */
const entries: Entry[] = []

const linkTo = (linkType: Link['sys']['linkType'], id: string): Link => ({sys: {type: 'Link', linkType, id}})
/**
 * Pictures are links to assets, for which no entry is written; the name of the picture serves as
 * its id.
 */
const picture = (name: string) => linkTo('Asset', name)
/**
 * Meant to be spread into fields. Without a text it gives undefined, and spreading that adds
 * nothing, so the entry has no source field at all.
 */
const source = (text?: Text) => text && {source: toDocument(text)}

/**
 * Both adds to the shared list and returns the link. Since arguments are evaluated before the
 * call, entries written inside the fields land in the list before the one that holds them:
 * answers, then their question, then the module, then the category.
 */
const write = (contentType: string, id: string, fields: Entry['fields']): Link => {
  entries.push({sys: {type: 'Entry', id, contentType: {sys: {id: contentType}}}, fields})
  return linkTo('Entry', id)
}

/** Every entry's id tells where it stands: "first-pay-question-2-answer-3". */
const writeEach = <Item>(items: Item[], prefix: string, writeOne: (item: Item, id: string) => Link) =>
  items.map((item, index) => writeOne(item, `${prefix}-${index + 1}`))

/**
 * The field picture is renamed to name and source to origin, because the helpers with those names
 * are needed in the body.
 */
const writeLesson = ({title, picture: name, text, source: origin}: Lesson, id: string) =>
  write('lesson', id, {
    name: title,
    title,
    image: picture(name),
    content: toDocument(text),
    ...source(origin),
  })

const writeTip = ({title, picture: name, text, source: origin}: Tip, id: string) =>
  write('tip', id, {name: title, title, image: picture(name), content: toDocument(text), ...source(origin)})

/**
 * Tied to the start, so a check mark further inside an answer doesn't count. The space belongs to
 * the mark and is removed with it.
 */
const RIGHT = /^✓ /

/**
 * Checks the question before writing anything for it. With no right answer the index further down
 * would be -1 and correctAnswer undefined; with two, the second would silently count as wrong. As
 * this runs during loading, such a mistake stops the import.
 */
const writeQuestion = ({asks, answers, because}: Question, id: string) => {
  if (answers.filter((answer) => RIGHT.test(answer)).length !== 1)
    throw new Error(`Exactly one answer has to begin with "✓ " where the question is: ${asks}`)
  const links = writeEach(answers, `${id}-answer`, (answer, answerId) => {
    // The mark is cut off before the answer is written, or it would give away the solution on
    // screen.
    const title = answer.replace(RIGHT, '')
    return write('answer', answerId, {name: title, title})
  })
  // The links are in the order of the answers, so the position of the marked answer also finds its
  // link. If the second answer of the first question in "bring-it-back" is marked, correctAnswer
  // points to "bring-it-back-question-1-answer-2".
  return write('question', id, {
    name: id,
    title: toDocument(asks),
    explanation: toDocument(because),
    answers: links,
    correctAnswer: links[answers.findIndex((answer) => RIGHT.test(answer))],
  })
}

/**
 * The trivia's own id becomes the entry's id and the prefix for its lessons, questions and tips.
 * It therefore has to be unique among all entries, and changing it renames everything below it.
 * Level and order carry the same number, counted from 1.
 */
const writeTrivia = (trivia: Trivia, level: number) => {
  const {id, title, description, teaser, summary, lessons, questions, tips} = trivia
  return write('module', id, {
    name: title,
    title,
    description,
    level,
    order: level,
    childTopCardContent: toDocument(teaser),
    summary,
    lessons: writeEach(lessons, `${id}-lesson`, writeLesson),
    questions: writeEach(questions, `${id}-question`, writeQuestion),
    tips: writeEach(tips, `${id}-tip`, writeTip),
  })
}

/**
 * The index comes from forEach and counts from 0, while a trivia's level counts from 1. Besides
 * the picture named after the topic's id, a second one ending in _greyed is linked, so a new topic
 * needs both.
 */
const writeTopic = ({id, name, trivias}: Topic, index: number) =>
  write('category', id, {
    name,
    index,
    image: picture(id),
    disabledImage: picture(`${id}_greyed`),
    trivias: trivias.map((trivia, place) => writeTrivia(trivia, place + 1)),
  })

// Has to run before the space is used: it fills the shared list. The links it returns are dropped,
// as no entry above the topics holds them.
topics.forEach(writeTopic)

/** The easiest trivias of all topics unlock first. */
const longest = Math.max(...topics.map(({trivias}) => trivias.length))
/**
 * Goes through the places first and the topics second. With topics A of three trivias and B of
 * two, the result is A1, B1, A2, B2, A3. Where a topic has no trivia at a place, the empty list
 * vanishes in flatMap, so shorter topics leave no gaps.
 */
const unlocking = Array.from({length: longest}).flatMap((_, place) =>
  topics.flatMap(({trivias}) => trivias[place] ?? []),
)
// Stands under a fixed id, because answersAfter looks it up by that name and takes the first
// trivias from this list. Renaming the id or the field would break that lookup.
write('triviaOrder', 'triviaOrder', {triviaOrder: unlocking.map(({id}) => linkTo('Entry', id))})

/**
 * The same array under a read-only type, so importers can't add to it without a cast. It is
 * exported after the last write.
 */
export const space: readonly Entry[] = entries
