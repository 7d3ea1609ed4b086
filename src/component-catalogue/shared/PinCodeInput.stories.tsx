/*
 * Shows the PIN input in its read-only state, filled with four digits to match its length of 4, in
 * the middle of a padded frame.
 */
import {PinCodeInput} from '@/components/pin-code/PinCodeInput'
import {centred} from '../frames'
import {story, type StoryGroup} from '../story'

export const pinCodeInputStories: StoryGroup = {
  kind: 'PinCodeInput',
  Frame: centred({flex: 1, p: 20}),
  stories: [story('readonly', () => <PinCodeInput readonly value="1234" length={4} />)],
}
