import type {PropsWithChildren} from 'react'
import {Box} from '@/design-system/components/Box'
import {MessageBubbleProvider} from '@/overlays/message-bubble/MessageBubbleProvider'

const StoryCanvas = ({children}: PropsWithChildren) => (
  <Box flex={1} justifyContent="center" alignItems="stretch" backgroundColor="white">
    {children}
  </Box>
)

/** What every story can count on: nothing else of the application runs here. */
export const CatalogueStoryFrame = ({children}: PropsWithChildren) => (
  <MessageBubbleProvider>
    <StoryCanvas>{children}</StoryCanvas>
  </MessageBubbleProvider>
)
