/*
 * Puts both variants of Button in the component catalogue; the primary one relies on the default
 * of `variant`.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Button} from './Button'

export const buttonStories: StoryGroup = {
  kind: 'Button',
  Frame: centred(),
  stories: [
    story('Primary', () => <Button>Primary</Button>),
    story('Secondary', () => <Button variant="secondary">Secondary</Button>),
  ],
}
