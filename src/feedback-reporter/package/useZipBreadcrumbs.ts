/*
 * Has the recorded touches zipped into the given folder, or the temporary one, and describes the
 * archive as a report file.
 */
import {captureException} from '@/core/tracking/breadcrumbs'
import {feedbackReporter} from '@/platform/feedbackReporter'
import type {ReportFile} from '../ReportFile'

/**
 * Defined outside the hook, so callers get the same function at every render.
 */
const zipBreadcrumbs = async (
  folder = feedbackReporter.TemporaryDirectoryPath,
): Promise<ReportFile | undefined> => {
  try {
    const {path, content} = await feedbackReporter.zipBreadcrumbs(`${folder}/breadcrumbs.zip`)
    return {
      name: 'file',
      filename: 'breadcrumbs.zip',
      filepath: path,
      filetype: 'zip',
      friendlyName: 'Breadcrumbs',
      content,
    }
  } catch (error) {
    // The error is recorded and undefined returned, so callers must allow for missing breadcrumbs.
    captureException(error)
    return undefined
  }
}

/** Packs the touches so far. */
export const useZipBreadcrumbs = () => zipBreadcrumbs
