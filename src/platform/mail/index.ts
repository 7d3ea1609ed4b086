/*
 * Opens the inbox through react-native-email-link, dropping its result.
 */
import {openInbox} from 'react-native-email-link'
import type {Mail} from './types'

export const mail: Mail = {
  openInbox: async (title) => void (await openInbox({title})),
}
