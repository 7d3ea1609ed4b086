/*
 * Shows Pill in three pairs of background and text colour on a grey frame in the component
 * catalogue.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Pill} from './Pill'

/**
 * The green story spells out the same colours that Pill takes by default.
 */
export const pillStories: StoryGroup = {
  kind: 'Pill',
  Frame: centred({flex: 1, p: 20, backgroundColor: 'grey'}),
  stories: [
    story('Green', () => (
      <Pill backgroundColor="confirmGreen" color="white">
        Confirm
      </Pill>
    )),
    story('Black', () => (
      <Pill backgroundColor="black" color="white">
        Locked
      </Pill>
    )),
    story('Grey', () => (
      <Pill backgroundColor="mediumGrey" color="black">
        Unavailable
      </Pill>
    )),
  ],
}
