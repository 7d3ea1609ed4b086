/*
 * Fetches the configuration from the back end and creates the action that switches the content
 * environment. An answer may be partial; the slice merges it into what it holds.
 */
import {apiClient} from '../http/client'
import {requireRecord} from '../http/shape'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {AppConfig} from './types'

/**
 * `as const` keeps the type a literal, as a plain string wouldn't match the store's actions.
 */
export const toggleContentfulEnvironment = () => ({type: 'APP_CONFIG/TOGGLE_CONTENTFUL_ENVIRONMENT'}) as const

export const getAppConfig = (): AppThunk<Promise<Outcome<Partial<AppConfig>>>> => (dispatch) =>
  track(
    dispatch,
    {type: 'APP_CONFIG/GET_CONFIG', errorOf: wholeFailure},
    async () => {
      return requireRecord<Partial<AppConfig>>((await apiClient.get('/config')).data)
    },
    (data) => ({payload: {data}}),
  )
