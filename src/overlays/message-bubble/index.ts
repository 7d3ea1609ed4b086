export * from './MessageBubbleContext'
export {MessageBubbleProvider} from './MessageBubbleProvider'
