/*
 * Passes requests for lessons and saved answers on to the two providers it is given, and draws
 * cheers, monsters and report card titles at random from fixed lists. It keeps no state between
 * calls, so two draws may differ for the same marks.
 */
import type {BackendProvider} from './BackendProvider'
import type {ContentfulService} from './content/ContentfulService'
import {cheerAnswerMonsters, cheerAnswerPhrases, reportCardPhrases} from './phrases'

/**
 * Math.random stays below 1, so the index stays inside the list. An empty list gives undefined,
 * whatever the cast says.
 */
const draw = <Item>(items: readonly Item[]) => items[Math.floor(Math.random() * items.length)] as Item

/** Where lessons, saved answers and cheers come from. */
export class PlayService {
  private readonly content: Pick<ContentfulService, 'getNormalizedPlayData'>
  private readonly backend: Pick<BackendProvider, 'getCmsAnswers' | 'saveCmsAnswerIds'>

  constructor(content: PlayService['content'], backend: PlayService['backend']) {
    this.content = content
    this.backend = backend
  }

  getPlayData = () => this.content.getNormalizedPlayData()

  getCmsAnswers = (memberId?: string) => this.backend.getCmsAnswers(memberId)

  saveCmsAnswerIds = (answerIds: string[]) => this.backend.saveCmsAnswerIds(answerIds)

  getCorrectAndIncorrectAnswerCheers = () => ({
    correct: draw(cheerAnswerPhrases.correct),
    incorrect: draw(cheerAnswerPhrases.incorrect),
  })

  getCorrectAndIncorrectAnswerMonsters = () => ({
    correct: draw(cheerAnswerMonsters.correct),
    incorrect: draw(cheerAnswerMonsters.incorrect),
  })

  getReportCardTitle = (correct: number, questions: number) => {
    const best = reportCardPhrases.length - 1
    // The marks are scaled to the last index and rounded down, so the top bucket takes a full
    // score: with six buckets, 5 of 6 gives floor(25 / 6) = 4. Without questions the bucket is 0,
    // which avoids dividing by zero.
    const bucket = questions > 0 ? Math.floor((correct * best) / questions) : 0
    return draw(reportCardPhrases[Math.min(bucket, best)] ?? [])
  }
}
