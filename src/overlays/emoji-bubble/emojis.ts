/** The reactions. A stored reaction is a position in this list, so the order never changes. */
export const emojis = ['😁', '😍', '😎', '🤔', '😞', '😭'] as const

/** What a stored reaction may say instead of its emoji, in the order of `emojis`. */
export const faces = ['grinning', 'smitten', 'cool', 'thinking', 'disappointed', 'crying'] as const

/** The place of a stored reaction among the emojis; -1 for one that we don't know. */
export const getIndex = (reaction: string) => {
  const face = faces.findIndex((name) => name === reaction)
  return face >= 0 ? face : emojis.findIndex((emoji) => emoji === reaction)
}
