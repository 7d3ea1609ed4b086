/*
 * Runs the mock content through the real play service, so that a mistake in the fixed data shows
 * here.
 */
import {errorTracking} from '@/platform/errorTracking'
import {mockSaveCmsAnswersIdsErrorMessage} from './MockBackendProvider'
import {mockPlayService} from './mockPlayService'

test('the stand-in for lessons and answers is whole and keeps the rules', async () => {
  const reported = jest.spyOn(errorTracking, 'captureException')
  const {categories, triviaOrder, trivias, answers} = await mockPlayService.getPlayData()
  // Content that the service reports as faulty would otherwise go unnoticed.
  expect(reported).not.toHaveBeenCalled()
  expect(Object.keys(categories)).toHaveLength(9)
  expect(triviaOrder).toEqual(Object.keys(trivias))
  // The two mocks are written apart; this ties the saved id to an answer that exists.
  const [saved] = await mockPlayService.getCmsAnswers()
  expect(answers).toHaveProperty(saved?.cmsAnswerId ?? '')
  await expect(mockPlayService.saveCmsAnswerIds([])).rejects.toThrow(mockSaveCmsAnswersIdsErrorMessage)
})
