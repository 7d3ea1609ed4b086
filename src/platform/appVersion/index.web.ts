import Constants from 'expo-constants'
import type {AppVersion} from './types'

/** A page has no installed version: the build's own stands for it. */
export const appVersion: AppVersion = Constants.expoConfig?.version ?? '0.0.0'
