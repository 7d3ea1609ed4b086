export {emojis} from './emojis'
export * from './EmojiBubbleContext'
export {EmojiBubbleProvider} from './EmojiBubbleProvider'
