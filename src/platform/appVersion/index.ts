/*
 * Gives the version of the installed application, or "0.0.0" when none is reported.
 */
import {nativeApplicationVersion} from 'expo-application'
import type {AppVersion} from './types'

export const appVersion: AppVersion = nativeApplicationVersion ?? '0.0.0'
