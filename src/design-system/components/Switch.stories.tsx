/*
 * Shows the switch in the catalogue, driven by knobs. A press only reports the value it was given:
 * the thumb stays where it is until the value knob is changed, as the owner holds the value.
 */
import {reportAction} from '@/component-catalogue/ActionsPanel'
import {centred} from '@/component-catalogue/frames'
import {booleanKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {Switch} from './Switch'

export const switchStories: StoryGroup = {
  kind: 'Switch',
  Frame: centred({p: 30}),
  stories: [
    story(
      'Primary',
      (state) => (
        <Switch
          accessibilityLabel="Sample"
          onValueChange={(value) => reportAction('onValueChange', value)}
          {...state}
        />
      ),
      {
        value: booleanKnob('value', true),
        isLoading: booleanKnob('isLoading'),
        isFailed: booleanKnob('isFailed'),
      },
    ),
  ],
}
