import {scenes} from './scenes'
import {topics} from './topics'

export type LessonPicture = keyof typeof scenes

/** The pictures that the content service delivers. */
export const lessonPictures: Record<string, string> = {...topics, ...scenes}
