import type {LessonPicture} from '../../art/lessons'

/**
 * How lessons are written. A text may hold **bold words**, [links](https://...), paragraphs with an empty line between
 * them, and lists whose lines begin with "- ".
 */
export type Text = string

export interface Lesson {
  title: string
  picture: LessonPicture
  text: Text
  source?: Text
}

export interface Question {
  asks: Text
  /** In the order in which they are shown. The right one begins with "✓ ". */
  answers: string[]
  /** What a child reads after its answer, right or wrong. */
  because: Text
}

/** What a parent can do at home with what was learned. */
export interface Tip {
  title: string
  picture: LessonPicture
  text: Text
  source?: Text
}

export interface Trivia {
  /** Stays as it is when the title changes: saved answers are found by it. */
  id: string
  /** Stands in the middle of sentences, so it doesn’t end with a mark of its own. */
  title: string
  /** Below the title in the list. */
  description: string
  /** Invites a child to play it. */
  teaser: Text
  /** What to remember, below the score. */
  summary: string
  lessons: Lesson[]
  questions: Question[]
  tips: Tip[]
}

export interface Topic {
  id: string
  name: string
  /** From the easiest to the hardest; the first ones of all topics are played before any second one. */
  trivias: Trivia[]
}
