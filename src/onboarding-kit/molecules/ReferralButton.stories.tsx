/*
 * Puts the referral button in the catalogue with knobs for its look, its disabled state and its
 * text. The label is split off because the button takes it as its child; the other knobs go in as
 * props.
 */
import {booleanKnob, choiceKnob, story, textKnob, type StoryGroup} from '@/component-catalogue/story'
import {showAlert} from '@/platform/alert'
import {ReferralButton} from './ReferralButton'

export const referralButtonStories: StoryGroup = {
  kind: 'molecules',
  stories: [
    story(
      'ReferralButton',
      ({label, ...look}) => (
        <ReferralButton {...look} onPress={() => showAlert('Pressed!', 'The button works')}>
          {label}
        </ReferralButton>
      ),
      {
        variant: choiceKnob<'primary'>('Variant', {Primary: 'primary'}, 'primary'),
        disabled: booleanKnob('Disabled'),
        label: textKnob('Label', 'Referral Button'),
      },
    ),
  ],
}
