/*
 * Shows a Select with three options in the component catalogue. It passes no `onSelect`, so
 * pressing an option has no effect beyond the touch itself.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Select} from './Select'

export const selectStories: StoryGroup = {
  kind: 'Select Box',
  Frame: centred({flex: 1, p: 40}),
  stories: [
    story('Select', () => (
      <Select width="100%">
        <Select.Option value={1}>First Item</Select.Option>
        <Select.Option value={2}>Second Item</Select.Option>
        <Select.Option value={3}>Third Item</Select.Option>
      </Select>
    )),
  ],
}
