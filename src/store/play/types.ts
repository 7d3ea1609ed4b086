/** A document of the content service, or plain text. */
export type PlayText = string | Record<string, unknown>

export interface PlayCategory {
  categoryId: string
  index: number
  startsOn?: string
  name: string
  imagePath: string
  disabledImagePath: string
  trivias: string[]
}

export interface PlayTrivia {
  triviaId: string
  name: string
  title: string
  description: string
  level?: number
  childTopCardContent?: PlayText
  lessons: string[]
  questions: string[]
  tips: string[]
  summary?: string
}

export interface PlayLesson {
  lessonId: string
  name: string
  imagePath: string
  title: string
  content: PlayText
  source?: PlayText
}

export interface PlayQuestion {
  questionId: string
  name: string
  title: PlayText
  correctAnswer: string
  explanation: PlayText
  answers: string[]
}

export interface PlayAnswer {
  answerId: string
  name: string
  title: string
}

export interface PlayTip {
  tipId: string
  name: string
  content: PlayText
  imagePath: string
  source?: PlayText
}

/** All that the lessons' space holds, by the ids of its entries. */
export interface PlayContent {
  categories: Record<string, PlayCategory>
  trivias: Record<string, PlayTrivia>
  lessons: Record<string, PlayLesson>
  questions: Record<string, PlayQuestion>
  answers: Record<string, PlayAnswer>
  tips: Record<string, PlayTip>
}

export interface PlayData extends PlayContent {
  /** Trivias in the order in which they unlock. */
  triviaOrder: string[]
}
