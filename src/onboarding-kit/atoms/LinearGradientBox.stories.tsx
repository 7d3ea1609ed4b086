/*
 * Shows `LinearGradientBox` in the component catalogue with three colours, and a height of its own
 * since it holds no children.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {LinearGradientBox} from '../molecules/ProgressBar'

export const linearGradientBoxStories: StoryGroup = {
  kind: 'atoms',
  Frame: centred(),
  stories: [
    story('Linear Gradient Box', () => (
      <LinearGradientBox colors={['yellow', 'green', 'blue']} start={{x: 0, y: 0}} height={10} width="100%" />
    )),
  ],
}
