/*
 * Connects a component to at most one submission at a time. submit starts it with the form's
 * values of that moment, and from then on its progress is read through useSyncExternalStore.
 */
import {useState, useSyncExternalStore} from 'react'
import {useFormContext} from '@/core/form/Form'
import type {ReportFile} from '../ReportFile'
import {startSubmission, type Progress, type Service} from './startSubmission'

/**
 * One shared object: a fresh one per read would look like a change each time and render without
 * end.
 */
const nothing: Progress<never> = {}
const neverChanges = () => () => {}

/** One service's side of the report that is open. */
export const useSubmission = <Created>(service: Service<Created>) => {
  const form = useFormContext()
  const [submission, setSubmission] = useState<ReturnType<typeof startSubmission<Created>>>()
  const read = submission?.getProgress ?? (() => nothing)
  const {state, created} = useSyncExternalStore<Progress<Created>>(
    submission?.subscribe ?? neverChanges,
    read,
    read,
  )
  return {
    /** Nothing before the report has been sent. */
    state,
    created,
    submit: (files: readonly ReportFile[]) =>
      setSubmission(startSubmission(service, form.getState().values, files)),
    retry: () => submission?.retry(),
  }
}

export type Submission = Pick<ReturnType<typeof useSubmission>, 'state' | 'retry'>
