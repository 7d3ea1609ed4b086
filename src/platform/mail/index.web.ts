import type {Mail} from './types'

/** A page doesn't know where its reader gets mail. */
export const mail: Mail = {
  openInbox: async () => {},
}
