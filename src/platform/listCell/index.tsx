/** The list's own cells do on a phone. */
export const ListCell = undefined
