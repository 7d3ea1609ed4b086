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
  level?: string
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
