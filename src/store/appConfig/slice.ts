import {Config} from '@/core/config/Config'
import {handleActions} from '../handleActions'
import {ContentfulEnvironment, type AppConfig, type AppConfigState} from './types'

const {PREVIEW, LIVE} = ContentfulEnvironment

const defaults: AppConfigState = {
  error: null,
  isLoading: false,
  data: {
    TRANSFER: {MIN_SEND_AMOUNT: 1, MAX_SEND_AMOUNT: 200},
    AGE_RESTRICTION: {MIN_AGE: 6, MAX_AGE: 18},
    CONTENTFUL_ENVIRONMENT: Config.isLessonPreview ? PREVIEW : LIVE,
  },
}

/** Screens take the two limits apart, so one that comes empty leaves what was there. */
const withSections = (data: AppConfig, answer: Partial<AppConfig>): AppConfig => ({
  ...data,
  ...answer,
  TRANSFER: answer.TRANSFER ?? data.TRANSFER,
  AGE_RESTRICTION: answer.AGE_RESTRICTION ?? data.AGE_RESTRICTION,
})

/** How the back end steers the application. Whole sections are replaced; what an answer leaves out stays. */
export const appConfig = handleActions<AppConfigState>(defaults, {
  'APP_CONFIG/GET_CONFIG_START': (state) => ({...state, isLoading: true}),
  'APP_CONFIG/GET_CONFIG_SUCCESS': (state, {payload}) => ({
    ...state,
    isLoading: false,
    data: withSections(state.data, payload.data),
  }),
  'APP_CONFIG/GET_CONFIG_ERROR': (state, {error}) => ({...state, isLoading: false, error}),
  'APP_CONFIG/TOGGLE_CONTENTFUL_ENVIRONMENT': (state) => ({
    ...state,
    data: {
      ...state.data,
      CONTENTFUL_ENVIRONMENT: state.data.CONTENTFUL_ENVIRONMENT === LIVE ? PREVIEW : LIVE,
    },
  }),
})
