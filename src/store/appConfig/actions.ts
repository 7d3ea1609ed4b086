import {isPlainRecord} from '@/core/tracking/plainRecord'
import {apiClient} from '../http/client'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {AppConfig} from './types'

export const toggleContentfulEnvironment = () => ({type: 'APP_CONFIG/TOGGLE_CONTENTFUL_ENVIRONMENT'}) as const

export const getAppConfig = (): AppThunk<Promise<Outcome<Partial<AppConfig>>>> => (dispatch) =>
  track(
    dispatch,
    {type: 'APP_CONFIG/GET_CONFIG', errorOf: wholeFailure},
    async () => {
      const {data} = await apiClient.get<Partial<AppConfig>>('/config')
      if (!isPlainRecord(data)) throw new Error('The configuration is not a record')
      return data
    },
    (data) => ({payload: {data}}),
  )
