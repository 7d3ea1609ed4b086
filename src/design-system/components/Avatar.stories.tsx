/*
 * Shows one Avatar of size 50 in the component catalogue, its picture named by a key of the image
 * registry.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Avatar} from './Avatar'
import {Box} from './Box'

export const avatarStories: StoryGroup = {
  kind: 'Avatar',
  Frame: centred({flex: 1, p: 40}),
  stories: [
    story('Avatar', () => (
      <Box>
        <Avatar size={50} source="MAKING_BED_NEW" />
      </Box>
    )),
  ],
}
