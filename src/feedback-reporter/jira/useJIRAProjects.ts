/*
 * Loads the projects, offers them as options keyed by id, and writes the preselected one into the
 * form, on which the choice of issue types depends.
 */
import {useEffect, useEffectEvent} from 'react'
import {useFormField} from '@/core/form/Form'
import {useGlobalProps} from '../GlobalProps'
import type {Client} from '../integration/client'
import {compare} from '../integration/compare'
import {useAnswer} from '../integration/useAnswer'
import {getJIRAProjects} from './JIRAApi'

/** The tracker's projects; the preselected one is chosen whenever they arrive. */
export const useJIRAProjects = (client?: Client) => {
  const wanted = useGlobalProps().jira?.projectField?.defaultValue ?? ''
  const {setValue} = useFormField('JIRAProject')
  const {data: projects, error} = useAnswer(client, getJIRAProjects)

  // The wish may name the project or its key; without a match the field is emptied.
  const chooseDefault = useEffectEvent(() =>
    setValue(projects?.find(({name, key}) => compare(name, wanted) || compare(key, wanted))?.id ?? ''),
  )
  useEffect(() => chooseDefault(), [projects])

  return {options: projects?.map(({id, name}) => ({key: id, value: name})) ?? [], error}
}
