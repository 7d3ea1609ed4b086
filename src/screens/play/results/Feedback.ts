/** How hard a trivia was: what children read and the back end is sent. Each has a picture of its name. */
export const Feedback = {
  TOO_EASY: 'Too easy',
  JUST_RIGHT: 'Just right',
  TOO_HARD: 'Too hard',
} as const

export type FeedbackKey = keyof typeof Feedback

export const feedbackKeys = Object.keys(Feedback) as FeedbackKey[]
