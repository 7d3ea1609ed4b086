export {emojis, faces, getIndex} from './emojis'
export * from './EmojiBubbleContext'
export {EmojiBubbleProvider} from './EmojiBubbleProvider'
