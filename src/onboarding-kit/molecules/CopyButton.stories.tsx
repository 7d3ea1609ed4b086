/*
 * Shows the copy button with a fixed value and the message that answers a press.
 */
import {CopyButton} from './CopyButton'
import {story, type StoryGroup} from '@/component-catalogue/story'

export const copyButtonStories: StoryGroup = {
  kind: 'molecules',
  stories: [
    story('CopyButton', () => (
      <CopyButton alignItems="center" value="this value will be in your clipboard" message="copied" />
    )),
  ],
}
