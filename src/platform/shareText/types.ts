/** Hands a text on by the system's share sheet. Cancelling is no failure. */
export type ShareText = (text: string) => Promise<void>
