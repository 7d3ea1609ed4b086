/*
 * Shows the button in the catalogue in its primary theme, with knobs that run it through loading
 * and both endings.
 */
import {centred} from '@/component-catalogue/frames'
import {booleanKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {ZuntoButton} from './ZuntoButton'

export const zuntoButtonStories: StoryGroup = {
  kind: 'Zunto Button',
  Frame: centred({p: 30}),
  stories: [
    story('Primary', (progress) => <ZuntoButton label="Zunto Button" {...progress} />, {
      isLoading: booleanKnob('isLoading'),
      isFailed: booleanKnob('isFailed'),
    }),
  ],
}
