/** The languages that a person reads, the favourite first, such as "en-CA". */
export type GetLanguages = () => readonly string[]
