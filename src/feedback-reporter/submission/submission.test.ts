/*
 * Drives startSubmission with services whose promises the test settles by hand, while the alert
 * and the file clean-up are mocked. The tests share the module state of openReport and
 * unsentTexts; beforeEach only clears the mocks and makes sure that a report is open. Each next
 * settles a service's oldest waiting call, so with files the first one answers create and the
 * second one attach.
 */
import {showAlert} from '@/platform/alert'
import {feedbackReporter} from '@/platform/feedbackReporter'
import type {ReportFile} from '../ReportFile'
import {closeReport, openReport} from './openReport'
import {startSubmission} from './startSubmission'
import {getUnsentTexts} from './unsentTexts'

jest.mock('@/platform/alert')
jest.mock('@/platform/feedbackReporter', () => ({feedbackReporter: {clearTmpDirectory: jest.fn()}}))

const asked = jest.mocked(showAlert)
const emptied = jest.mocked(feedbackReporter.clearTmpDirectory)
const files = [{filename: 'screenshot.png'}] as ReportFile[]
const values = {title: 'Wrong colour', description: 'It is green'}
/**
 * Ten milliseconds of real time, in which settled promises can run their follow-up steps.
 */
const untilQuiet = () => new Promise((resolve) => setTimeout(resolve, 10))

/**
 * Presses a button of the latest alert; the third argument of showAlert is the button list.
 */
const answer = (choice: string) => asked.mock.lastCall![2]!.find(({text}) => text === choice)!.onPress!()

/** A service whose answers come when the test gives them. */
const slowService = () => {
  const answers: Record<'resolve' | 'reject', (created: {key: string}) => void>[] = []
  const ask = () => new Promise<{key: string}>((resolve, reject) => void answers.push({resolve, reject}))
  const next = async (how: 'resolve' | 'reject') => {
    await untilQuiet()
    // Throws if no call is waiting, so each next also proves that the service was asked.
    answers.shift()![how]({key: 'Z-1'})
    await untilQuiet()
  }
  return {create: jest.fn(ask), attach: jest.fn(ask), next}
}

beforeEach(() => {
  jest.clearAllMocks()
  // A report that is already open stays the same one, so a test that leaves it open passes it on.
  openReport()
})

test('a closed report is still sent, and its files go when the last one has arrived', async () => {
  const [first, second] = [slowService(), slowService()]
  startSubmission(first, values, files)
  startSubmission(second, values, files)
  await first.next('resolve')
  closeReport()
  await first.next('resolve')
  await second.next('resolve')
  // The second service still has its upload pending, so one user of the files remains.
  expect(emptied).not.toHaveBeenCalled()
  await second.next('resolve')
  expect(emptied).toHaveBeenCalledTimes(1)
  expect(first.attach).toHaveBeenCalledWith({key: 'Z-1'}, files)
  expect(asked).not.toHaveBeenCalled()
})

test('the files stay while the next report is being written', async () => {
  const service = slowService()
  startSubmission(service, values, files)
  closeReport()
  openReport()
  await service.next('resolve')
  await service.next('resolve')
  // Sending is over, but the newly opened report alone blocks the clean-up.
  expect(emptied).not.toHaveBeenCalled()
  closeReport()
  expect(emptied).toHaveBeenCalledTimes(1)
})

test('another try sends only what has not arrived', async () => {
  const service = slowService()
  const {getProgress, retry} = startSubmission(service, values, files)
  await service.next('reject')
  expect(getProgress().state).toBe('notCreated')
  expect(getUnsentTexts()).toEqual(values)
  retry()
  await service.next('resolve')
  await service.next('reject')
  expect(getProgress()).toEqual({state: 'notAttached', created: {key: 'Z-1'}})
  retry()
  await service.next('resolve')
  expect(getProgress().state).toBe('attached')
  expect(getUnsentTexts()).toEqual({})
  // One refused and one accepted create; the retry after the failed upload added none.
  expect(service.create).toHaveBeenCalledTimes(2)
  expect(service.attach).toHaveBeenCalledTimes(2)
  expect(asked).not.toHaveBeenCalled()
})

test('texts that come back while the next report is written wait for the one after it', async () => {
  const [first, second, third] = [slowService(), slowService(), slowService()]
  startSubmission(first, values, [])
  closeReport()
  openReport()
  await first.next('reject')
  answer('Not now')
  startSubmission(second, {title: 'Too slow'}, [])
  await second.next('resolve')
  // The texts were kept beside this second report, so its success leaves them alone.
  expect(getUnsentTexts()).toEqual(values)
  closeReport()
  openReport()
  startSubmission(third, values, [])
  await third.next('resolve')
  // The third report began after the texts had come back, so its success clears them.
  expect(getUnsentTexts()).toEqual({})
})

test('whoever has closed the report is asked for another try', async () => {
  const service = slowService()
  startSubmission(service, values, files)
  closeReport()
  await service.next('reject')
  // The unanswered question still counts as sending.
  expect(emptied).not.toHaveBeenCalled()
  answer('Try again')
  await service.next('resolve')
  await service.next('resolve')
  expect(service.create).toHaveBeenCalledTimes(2)
  expect(emptied).toHaveBeenCalledTimes(1)
})
