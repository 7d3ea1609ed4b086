/** The whole text of an answer. `onProgress` hears of every piece that arrives, where the platform tells. */
export type ReadAnswerText = (answer: Response, onProgress: () => void) => Promise<string>
