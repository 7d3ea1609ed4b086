/*
 * Turns the nested entries of categories into flat maps of records that refer to one another by
 * id, plus the trivia order. The path runs from category to trivia to its lessons, tips and
 * questions, and from a question to its answers; the add methods fill one shared content object on
 * the way. Slips go to error tracking and the load goes on, but a question without a right answer
 * or answers, or an order without a list, throws and rejects the whole load. Checks for duplicates
 * and unused entries come last, since they need the finished records.
 */
import {Config} from '@/core/config/Config'
import {captureException} from '@/core/tracking/breadcrumbs'
import type {PlayAnswer, PlayContent, PlayData, PlayTrivia} from '../../types'
import {duplicatesInOrder, duplicatesInParents, unusedEntries} from './contentChecks'
import type {ContentCollection, ContentEntry, ContentProvider} from './types'

/**
 * A missing list counts as empty. The cast checks nothing, so the callers filter out entries
 * without fields.
 */
const linksOf = (value: unknown) => (value ?? []) as ContentEntry[]

/** A file's address has no scheme: it is fetched the way the content is, or the page itself. */
const [scheme] = (Config.CONTENTFUL_ORIGIN || 'https:').split('/')

/**
 * Makes plain records of the lessons' content. Its authors' slips are reported, and whatever is usable is used.
 */
export class ContentfulService {
  private readonly provider: ContentProvider

  constructor(provider: ContentProvider) {
    this.provider = provider
  }

  async getNormalizedPlayData(): Promise<PlayData> {
    // The requests run side by side, and if one fails the whole load is rejected. The full list is
    // fetched in lesson preview alone; otherwise all is undefined.
    const [categories, order, all] = await Promise.all([
      this.provider.getCategoryEntries(),
      this.provider.getTriviaOrderEntries(),
      Config.isLessonPreview ? this.provider.getAllEntries?.() : undefined,
    ])
    const data = {
      ...this.extractNormalizedPlayDataWithoutTriviaOrder(categories),
      triviaOrder: this.extractTriviaOrder(order),
    }
    // The checks report what they find and leave the data as it is, so duplicates stay in the
    // result.
    this.validateEntitiesRelationships(data)
    this.validateTriviaOrder(data)
    if (Config.isLessonPreview) this.checkForExtraEntities(data, all)
    return data
  }

  logError(message: string) {
    captureException(new Error(message))
  }

  /**
   * Returns the fields, or undefined after reporting, so that callers can use the result as a test
   * for a usable entry.
   */
  getFieldsOrReport(entry: ContentEntry, description: string) {
    if (!entry.fields) this.logError(`Missing fields for ${description}`)
    return entry.fields
  }

  /** A field that is missing stays empty in its record. */
  getRequiredField<Value = string>({sys, fields}: ContentEntry, name: string) {
    // Undefined alone counts as missing; null, zero and an empty text pass without a report. The
    // returned type doesn't show that the value may be undefined.
    if (fields?.[name] === undefined) this.logError(`Missing field for required id: ${sys.id}`)
    return fields?.[name] as Value
  }

  /**
   * An asset that wasn't delivered has no file, so it ends in a report and an empty path.
   */
  createFullURL({sys, fields}: ContentEntry, name: string) {
    const asset = fields?.[name] as {fields?: {file?: {url?: string}}} | undefined
    const url = asset?.fields?.file?.url
    // The address begins with two slashes and the scheme ends with a colon, so joining them gives
    // a full address.
    if (url) return scheme + url
    this.logError(`Missing file url for id: ${sys.id}`)
    return ''
  }

  extractNormalizedPlayDataWithoutTriviaOrder({items}: ContentCollection): PlayContent {
    const content: PlayContent = {
      categories: {},
      trivias: {},
      lessons: {},
      questions: {},
      answers: {},
      tips: {},
    }
    for (const entry of items) {
      const fields = this.getFieldsOrReport(entry, 'top level category')
      if (!fields) continue
      // Trivias that weren't delivered are left out here without a report, and their ids don't
      // reach the category's list.
      const trivias = linksOf(fields.trivias).filter((trivia) => trivia.fields)
      content.categories[entry.sys.id] = {
        categoryId: entry.sys.id,
        index: this.getRequiredField<number>(entry, 'index'),
        startsOn: fields.startsOn as string | undefined,
        name: this.getRequiredField(entry, 'name'),
        imagePath: this.createFullURL(entry, 'image'),
        disabledImagePath: this.createFullURL(entry, 'disabledImage'),
        trivias: trivias.map(({sys}) => sys.id),
      }
      // A trivia that two categories share is built twice, and the second record replaces the
      // first under the same id.
      for (const trivia of trivias) this.addTrivia(content, trivia)
    }
    return content
  }

  /**
   * The first item alone is read. With no item, or one without fields, there is one report and an
   * empty order; an order whose list is missing throws instead.
   */
  extractTriviaOrder({items: [order]}: ContentCollection): string[] {
    if (!order) this.logError('Missing trivia order')
    if (!order || !this.getFieldsOrReport(order, 'triviaOrder')) return []
    const trivias = this.getRequiredField<ContentEntry[] | undefined>(order, 'triviaOrder')
    if (!trivias) throw new Error('The trivia order has no list')
    // The ids are taken unchecked, so the order may name trivias that have no record.
    return trivias.map(({sys}) => sys.id)
  }

  validateEntitiesRelationships(data: PlayContent) {
    duplicatesInParents(data).forEach((message) => this.logError(message))
  }

  validateTriviaOrder({triviaOrder}: PlayData) {
    // All repeated ids go into one message, unlike the duplicates in parents, which get one
    // message apiece.
    const twice = duplicatesInOrder(triviaOrder)
    if (twice.length > 0)
      this.logError(`Duplicate trivias in trivia order list with triviaIds=[${twice.join(',')}]`)
  }

  checkForExtraEntities(data: PlayData, all?: ContentEntry[]) {
    unusedEntries(data, all).forEach((message) => this.logError(message))
  }

  /**
   * Stores the trivia with empty lists and then fills them, so a list holds the ids of usable
   * entries only.
   */
  private addTrivia(content: PlayContent, entry: ContentEntry) {
    const triviaId = entry.sys.id
    const trivia: PlayTrivia = {
      triviaId,
      name: this.getRequiredField(entry, 'name'),
      title: this.getRequiredField(entry, 'title'),
      description: this.getRequiredField(entry, 'description'),
      level: entry.fields?.level as number | undefined,
      childTopCardContent: this.getRequiredField(entry, 'childTopCardContent'),
      summary: this.getRequiredField(entry, 'summary'),
      lessons: [],
      questions: [],
      tips: [],
    }
    // The record is stored before it is complete; later pushes reach it because it is the same
    // object.
    content.trivias[triviaId] = trivia

    for (const lesson of this.usable(entry, 'lessons', `lesson with trivia id=[${triviaId}]`)) {
      trivia.lessons.push(lesson.sys.id)
      content.lessons[lesson.sys.id] = {
        lessonId: lesson.sys.id,
        name: this.getRequiredField(lesson, 'name'),
        imagePath: this.createFullURL(lesson, 'image'),
        title: this.getRequiredField(lesson, 'title'),
        content: this.getRequiredField(lesson, 'content'),
        source: lesson.fields?.source as string | undefined,
      }
    }
    for (const tip of this.usable(entry, 'tips', `tip with trivia id=[${triviaId}]`)) {
      trivia.tips.push(tip.sys.id)
      content.tips[tip.sys.id] = {
        tipId: tip.sys.id,
        name: this.getRequiredField(tip, 'name'),
        content: this.getRequiredField(tip, 'content'),
        imagePath: this.createFullURL(tip, 'image'),
        source: tip.fields?.source as string | undefined,
      }
    }
    // The question's id isn't pushed here: addQuestion does that once the question has passed its
    // checks.
    for (const question of this.usable(entry, 'questions', `question with trivia id=[${triviaId}]`))
      this.addQuestion(content, trivia, question)
  }

  /**
   * The checks come before anything is written, so a question that is skipped leaves neither an id
   * in its trivia nor records of its answers.
   */
  private addQuestion(content: PlayContent, trivia: PlayTrivia, entry: ContentEntry) {
    const questionId = entry.sys.id
    const correct = this.getRequiredField<ContentEntry | undefined>(entry, 'correctAnswer')
    // No link at all ends the load, while a link whose target wasn't delivered costs just this
    // question.
    if (!correct) throw new Error(`No correct answer for questionId=[${questionId}]`)
    if (!this.getFieldsOrReport(correct, `correct answer with question id=[${questionId}]`)) return
    // An empty list passes this test; the question is then kept and reported below for having no
    // right choice.
    if (!entry.fields?.answers) throw new Error(`No answers for questionId=[${questionId}]`)

    const correctAnswer = this.answerOf(correct)
    const answers = this.usable(entry, 'answers', `answer with question id=[${questionId}]`).map((answer) =>
      this.answerOf(answer),
    )
    trivia.questions.push(questionId)
    content.questions[questionId] = {
      questionId,
      name: this.getRequiredField(entry, 'name'),
      title: this.getRequiredField(entry, 'title'),
      correctAnswer: correctAnswer.answerId,
      explanation: this.getRequiredField(entry, 'explanation'),
      answers: answers.map(({answerId}) => answerId),
    }
    // The right answer is stored beside the choices, because comparing a choice with it needs the
    // titles of both. If it is also one of the choices, both records share an id and one entry
    // remains.
    for (const answer of [correctAnswer, ...answers]) content.answers[answer.answerId] = answer
    // Titles are compared because the right answer may be another entry than the choice: right and
    // four both say 4, so four is the right choice. Without a match the question is reported but
    // kept.
    if (!answers.some(({title}) => title === correctAnswer.title))
      this.logError(`Missing correct answer id for question id =[${questionId}]`)
  }

  private answerOf(entry: ContentEntry): PlayAnswer {
    return {
      answerId: entry.sys.id,
      title: this.getRequiredField(entry, 'title'),
      name: this.getRequiredField(entry, 'name'),
    }
  }

  /**
   * Keeps the authors' order and drops entries without fields, with one report for each; the
   * description completes that message.
   */
  private usable({fields}: ContentEntry, name: string, description: string) {
    return linksOf(fields?.[name]).filter((entry) => this.getFieldsOrReport(entry, description))
  }
}
