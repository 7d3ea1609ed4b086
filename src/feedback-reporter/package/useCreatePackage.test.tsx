/*
 * Checks the report's files around a slow build. The zipping of breadcrumbs is held back by a
 * promise that the test releases, which makes room for closing the report or picking files while a
 * build is under way. Both tests render the hook with a real form store.
 */
import type {PropsWithChildren} from 'react'
import {act, renderHook, waitFor} from '@testing-library/react-native'
import {createFormStore} from '@/core/form/createFormStore'
import {Form} from '@/core/form/Form'
import {feedbackReporter} from '@/platform/feedbackReporter'
import {GlobalProps, type IGlobalProps} from '../GlobalProps'
import type {ReportFile} from '../ReportFile'
import {closeReport, openReport} from '../submission/openReport'
import {useCreatePackage} from './useCreatePackage'

const picked = (filename: string): ReportFile => ({
  name: 'file',
  filename,
  filepath: `/photos/${filename}`,
  filetype: 'image/png',
})

/** The files of a report whose breadcrumbs are packed when the test says so. */
const start = () => {
  const form = createFormStore({initialValues: {uri: 'Zmlyc3Q='}})
  const wrapper = ({children}: PropsWithChildren) => (
    <GlobalProps value={{devNotes: 'notes'} as IGlobalProps}>
      <Form form={form}>{children}</Form>
    </GlobalProps>
  )
  // Replaced by the promise's resolver once zipping has begun, so releasing it earlier would do
  // nothing.
  let finishZipping = () => {}
  const zip = jest.spyOn(feedbackReporter, 'zipBreadcrumbs')
  // Holds back the first zipping alone; a later build in the same test isn't stopped here.
  zip.mockImplementationOnce(async (path) => {
    await new Promise<void>((resolve) => (finishZipping = resolve))
    return {path, content: 'UEs='}
  })
  const hook = renderHook(useCreatePackage, {wrapper, initialProps: {files: [] as ReportFile[]}})
  // The inner arrow looks the variable up when called, and so finds the resolver instead of the
  // empty function it began with.
  return {...hook, form, finishZipping: () => act(async () => finishZipping())}
}

// The report is closed while the zip is pending, so the remaining files are written after the
// closing. The directory has to be emptied after those writes, or they would stay behind.
test('a report that is closed while its files are being written leaves none', async () => {
  openReport()
  const {unmount, finishZipping} = start()
  const write = jest.spyOn(feedbackReporter, 'writeFile')
  const empty = jest.spyOn(feedbackReporter, 'clearTmpDirectory')
  unmount()
  closeReport()
  await finishZipping()
  await waitFor(() => expect(empty).toHaveBeenCalled())
  // Needed for the comparison below: without any write, the maximum would be -Infinity and the
  // order would hold for nothing.
  expect(write).toHaveBeenCalled()
  // The earliest emptying must follow the last write: with writes at 3 and 4, an emptying at 5
  // passes and one at 2 fails.
  expect(Math.min(...empty.mock.invocationCallOrder)).toBeGreaterThan(
    Math.max(...write.mock.invocationCallOrder),
  )
})

test('a report holds its newest screenshot, and every pick once, whenever it was made', async () => {
  const {result, rerender, form, finishZipping} = start()
  const names = () => result.current.filesToUpload.map(({filename}) => filename)

  const screenshot = () => result.current.filesToUpload.find(({filename}) => filename === 'screenshot.png')

  // Picked while the build is still held back, so the file is listed before the screenshot is.
  rerender({files: [picked('cat.png')]})
  await waitFor(() => expect(names()).toEqual(['cat.png']))
  await finishZipping()
  // The finished build goes in front, and the earlier pick is kept behind it.
  await waitFor(() =>
    expect(names()).toEqual(['screenshot.png', 'devnotes.txt', 'breadcrumbs.zip', 'cat.png']),
  )

  // The cat comes twice and is already listed, so the dog is the one file to be added.
  rerender({files: [picked('cat.png'), picked('cat.png'), picked('dog.png')]})
  await waitFor(() => expect(names()).toContain('dog.png'))
  expect(names().filter((name) => name === 'cat.png')).toHaveLength(1)

  const firstPath = screenshot()?.filepath
  // A new picture starts a second build, which must replace the first screenshot and write to
  // another path.
  await act(async () => form.setValue('uri', 'c2Vjb25k'))
  await waitFor(() => expect(screenshot()?.content).toBe('c2Vjb25k'))
  // The first may still be on its way to the tracker.
  expect(screenshot()?.filepath).not.toBe(firstPath)
})
