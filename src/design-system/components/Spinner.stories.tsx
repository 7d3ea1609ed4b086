/*
 * Puts the spinner into the component catalogue, with a knob for each of its flags, so that a run
 * can be started and ended by hand.
 */
import {centred} from '@/component-catalogue/frames'
import {booleanKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {Spinner} from './Spinner'

export const spinnerStories: StoryGroup = {
  kind: 'Spinner',
  Frame: centred({p: 30}),
  stories: [
    // The dark art: the canvas is white.
    story('default', (progress) => <Spinner variant="secondary" {...progress} />, {
      isLoading: booleanKnob('isLoading'),
      isFailed: booleanKnob('isFailed'),
    }),
  ],
}
