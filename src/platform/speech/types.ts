/** Has a screen reader say what has changed, after what it is saying. */
export type Say = (text: string) => void
