/*
 * Gives the language tags in the system's order of preference.
 */
import {getLocales} from 'expo-localization'
import type {GetLanguages} from './types'

export const getLanguages: GetLanguages = () => getLocales().map(({languageTag}) => languageTag)
