/*
 * Shows one password rule alone; no style is passed, so the sign keeps its bare outline.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {PasswordValidatorItem} from '../molecules/PasswordValidator'

export const passwordValidatorItemStories: StoryGroup = {
  kind: 'atoms',
  Frame: centred(),
  stories: [
    story('PasswordValidatorItem', () => <PasswordValidatorItem label="minimum 8 characters" isLast />),
  ],
}
