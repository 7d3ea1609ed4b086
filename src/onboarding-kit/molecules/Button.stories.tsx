/*
 * Shows the older button with knobs for its variant, its disabled state and its label. The label
 * is split off because the button takes it as its child; the rest is spread as props. A press that
 * gets through answers with an alert.
 */
import {booleanKnob, choiceKnob, story, textKnob, type StoryGroup} from '@/component-catalogue/story'
import {showAlert} from '@/platform/alert'
import {Button} from './Button'

export const olderButtonStories: StoryGroup = {
  kind: 'molecules',
  stories: [
    story(
      'Button',
      ({label, ...look}) => (
        <Button {...look} onPress={() => showAlert('Pressed!', 'The button works')}>
          {label}
        </Button>
      ),
      {
        variant: choiceKnob<'primary' | 'secondary'>(
          'Variant',
          {Primary: 'primary', Secondary: 'secondary'},
          'primary',
        ),
        disabled: booleanKnob('Disabled'),
        label: textKnob('Label', 'Press Me'),
      },
    ),
  ],
}
