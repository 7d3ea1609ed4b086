/** The reactions. A stored reaction is a position in this list, so the order never changes. */
export const emojis = ['😁', '😍', '😎', '🤔', '😞', '😭'] as const
