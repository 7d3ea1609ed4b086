/*
 * Checks the draws of PlayService with Math.random pinned, so that the expected phrase or monster
 * is known; the content and the back end are bare mocks.
 */
import {cheerAnswerMonsters, reportCardPhrases} from './phrases'
import {PlayService} from './PlayService'

const service = new PlayService(
  {getNormalizedPlayData: jest.fn()},
  {getCmsAnswers: jest.fn(), saveCmsAnswerIds: jest.fn()},
)

// The index in a list is the number of right answers and the value is the expected bucket: 2 of 3
// gives floor(2 * 5 / 3) = 3.
test.each([
  [3, [0, 1, 3, 5]],
  [6, [0, 0, 1, 2, 3, 4, 5]],
  [10, [0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5]],
  [0, [0]],
])('a report card of %i questions praises by its marks', (questions, buckets) => {
  for (const chance of [0, 0.999]) {
    jest.spyOn(Math, 'random').mockReturnValue(chance)
    const titles = buckets.map((_, correct) => service.getReportCardTitle(correct, questions))
    // A chance of 0 stays 0 and takes the first phrase; 0.999 turns into -1 and takes the last.
    expect(titles).toEqual(buckets.map((bucket) => reportCardPhrases[bucket]?.at(chance && -1)))
  }
})

test('right and wrong answers have monsters of their own', () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.999)
  expect(service.getCorrectAndIncorrectAnswerMonsters()).toEqual({
    correct: cheerAnswerMonsters.correct.at(-1),
    incorrect: cheerAnswerMonsters.incorrect.at(-1),
  })
})
