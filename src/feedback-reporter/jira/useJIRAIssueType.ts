/*
 * Loads the issue types and writes the preselected one into the form as its id. The project field
 * drives it: a change there narrows the options and chooses again.
 */
import {useEffect, useEffectEvent} from 'react'
import {useFormField} from '@/core/form/Form'
import {useGlobalProps} from '../GlobalProps'
import type {Client} from '../integration/client'
import {compare} from '../integration/compare'
import {useAnswer} from '../integration/useAnswer'
import {getJIRAIssueTypes} from './JIRAApi'

/** The chosen project's own issue types, or all; each project begins with the preselected one. */
export const useJIRAIssueType = (client?: Client) => {
  const wanted = useGlobalProps().jira?.issueTypeField?.defaultValue ?? ''
  const {value: project} = useFormField('JIRAProject')
  const {setValue} = useFormField('JIRAIssueType')
  const {data, error} = useAnswer(client, getJIRAIssueTypes)
  const all = data ?? []
  // Unscoped types match an empty project. A project without types of its own falls back to the
  // full list.
  const own = all.filter(({scope}) => (scope?.project?.id ?? '') === (project ?? ''))
  const types = own.length > 0 ? own : all

  const chooseDefault = useEffectEvent(() =>
    setValue(types.find(({name, id}) => compare(name, wanted) || compare(id, wanted))?.id ?? ''),
  )
  useEffect(() => chooseDefault(), [data, project])

  return {options: types.map(({id, name}) => ({key: id, value: name})), error}
}
