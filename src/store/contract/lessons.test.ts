/*
 * Loads the play content through the content service from the sandbox and checks that nothing is
 * reported as an error, that the trivia order fits the trivias, and that each picture can be
 * fetched.
 */
import {Config} from '@/core/config/Config'
import {errorTracking} from '@/platform/errorTracking'
import {ContentfulProvider} from '../play/service/content/ContentfulProvider'
import {ContentfulService} from '../play/service/content/ContentfulService'
import {runSandbox} from './runSandbox'

runSandbox()

test('the lessons arrive whole, with their pictures', async () => {
  Object.assign(Config, {CONTENTFUL_ORIGIN: `${Config.ORIGIN}/content`, isLessonPreview: true})
  const reported = jest.spyOn(errorTracking, 'captureException')
  const data = await new ContentfulService(new ContentfulProvider()).getNormalizedPlayData()
  expect(reported.mock.calls).toEqual([])

  const {categories, trivias, lessons, tips, triviaOrder} = data
  // Sets compare membership alone, so neither order nor duplicates matter.
  expect(new Set(triviaOrder)).toEqual(new Set(Object.keys(trivias)))
  const pictures = [
    ...Object.values(categories).flatMap(({imagePath, disabledImagePath}) => [imagePath, disabledImagePath]),
    ...[...Object.values(lessons), ...Object.values(tips)].map(({imagePath}) => imagePath),
  ]
  for (const address of new Set(pictures)) {
    const {status} = await fetch(address.replace('https:', 'http:'))
    // The address stands in the pair so that a failure names its picture.
    expect([address, status]).toEqual([address, 200])
  }
})
