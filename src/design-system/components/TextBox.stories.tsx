/*
 * Shows the text field in the catalogue, empty and with a placeholder. Both are named for screen
 * readers by their label.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {TextBox} from './TextBox'

export const textBoxStories: StoryGroup = {
  kind: 'TextBox',
  Frame: centred({flex: 1, p: 20}),
  stories: [
    story('default', () => <TextBox accessibilityLabel="Sample" />),
    story('placeholder', () => <TextBox accessibilityLabel="Search" placeholder="Search" />),
  ],
}
