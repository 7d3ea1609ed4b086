/*
 * Shows `Input` in the component catalogue on a half-transparent black ground, with a default
 * value that can be typed over.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Input} from './Input'

export const inputStories: StoryGroup = {
  kind: 'atoms',
  Frame: centred({p: 30, backgroundColor: 'rgba(0,0,0,0.5)'}),
  stories: [story('Input', () => <Input accessibilityLabel="Sample" defaultValue="some default value" />)],
}
