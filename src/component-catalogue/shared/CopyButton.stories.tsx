/*
 * Shows the copy button in the catalogue with a fixed value to copy and a message that confirms
 * it.
 */
import {CopyButton} from '@/onboarding-kit/molecules/CopyButton'
import {story, type StoryGroup} from '../story'

export const copyButtonStories: StoryGroup = {
  kind: 'molecules',
  stories: [
    story('CopyButton', () => (
      <CopyButton alignItems="center" value="this value will be in your clipboard" message="copied" />
    )),
  ],
}
