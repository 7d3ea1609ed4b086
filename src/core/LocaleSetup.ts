/*
 * Loads the date setup and hides log messages containing either text.
 */
import {LogBox} from 'react-native'
import '@/core/format/dates'

LogBox.ignoreLogs(['Non-serializable values were found in the navigation state', 'Expected style'])
