import type {PropsWithChildren} from 'react'

export const FeedbackReporter = ({children}: PropsWithChildren) => children
