import {links} from '../links'
import type {ShareText} from './types'

/** Many browsers on desks have no share sheet; there the text goes into a mail. */
export const shareText: ShareText = async (text) => {
  if (!navigator.share) return links.open(`mailto:?body=${encodeURIComponent(text)}`)
  await navigator.share({text}).catch((error: DOMException) => {
    if (error.name !== 'AbortError') throw error
  })
}
