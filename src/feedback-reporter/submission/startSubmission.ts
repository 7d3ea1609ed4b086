/*
 * Runs a report through one service, texts first and then files, with progress that listeners can
 * follow. Each start runs inside keepFilesDuring, so the temporary files outlast the whole loop of
 * attempts, including the wait for an answer. After a failure, a report that is still open ends
 * the loop and leaves the next try to retry; a closed one brings up an alert instead. Texts that
 * the service refused go to unsentTexts.
 */
import {captureException} from '@/core/tracking/breadcrumbs'
import {showAlert} from '@/platform/alert'
import type {ReportFile} from '../ReportFile'
import {keepFilesDuring, presentReport} from './openReport'
import type {ReportValues} from './ReportValues'
import {forgetUnsentTexts, keepUnsentTexts} from './unsentTexts'

/** How a service takes a report: first its texts, then the files that belong to them. */
export interface Service<Created> {
  /** Rejects when the service refuses. */
  create: (values: ReportValues) => Promise<Created>
  attach: (created: Created, files: readonly ReportFile[]) => Promise<unknown>
}

export type SubmissionState =
  | 'creating'
  | 'notCreated'
  | 'attaching'
  | 'notAttached'
  | 'attached'
  /** There was nothing to attach. */
  | 'sent'

export interface Progress<Created> {
  state?: SubmissionState
  created?: Created
}

/** For whoever has closed the report in the meantime. */
const asksForAnotherTry = (state: SubmissionState, title = '') =>
  new Promise<boolean>((resolve) =>
    showAlert(
      'Feedback not sent',
      state === 'notAttached'
        ? `“${title}” arrived without its attachments.`
        : `“${title}” couldn’t be sent. Your text is kept for the next report.`,
      [
        {text: 'Not now', style: 'cancel', onPress: () => resolve(false)},
        {text: 'Try again', onPress: () => resolve(true)},
      ],
    ),
  )

/** Sends a report to one service, whether it stays open or not. */
export const startSubmission = <Created>(
  {create, attach}: Service<Created>,
  values: ReportValues,
  files: readonly ReportFile[],
) => {
  const report = presentReport()
  // Compares identity: a new report opened after this one closed doesn't count as watching.
  const isWatched = () => presentReport() === report
  const listeners = new Set<() => void>()
  let progress: Progress<Created> = {}
  const change = (next: Progress<Created>) => {
    // A new object each time, because useSyncExternalStore spots a change by identity.
    progress = {...progress, ...next}
    listeners.forEach((listener) => listener())
  }

  const createOnce = async () => {
    // A retry after a failed upload must not create the report a second time.
    if (progress.created) return progress.created
    change({state: 'creating'})
    const created = await create(values).catch((error: unknown) => {
      // Once this report is closed, the one open now is noted: it began without these texts, so
      // its success must not wipe them.
      keepUnsentTexts(values, isWatched() ? undefined : presentReport())
      throw error
    })
    forgetUnsentTexts(report)
    change({created})
    return created
  }

  /** Whether everything has arrived. */
  const attempt = async () => {
    try {
      const created = await createOnce()
      if (files.length > 0) {
        change({state: 'attaching'})
        await attach(created, files)
      }
      change({state: files.length > 0 ? 'attached' : 'sent'})
      return true
    } catch (error) {
      captureException(error)
      // Whether created is set tells which half failed.
      change({state: progress.created ? 'notAttached' : 'notCreated'})
      return false
    }
  }

  const run = async () => {
    while (!(await attempt()))
      if (isWatched() || !(await asksForAnotherTry(progress.state!, values.title))) return
  }
  const start = () => void keepFilesDuring(run)

  start()
  return {
    getProgress: () => progress,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** Sends again what hasn't arrived. */
    retry: start,
  }
}
