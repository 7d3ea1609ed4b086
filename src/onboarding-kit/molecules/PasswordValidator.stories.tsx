/*
 * Joins a password field to the list of rules, so the signs can be watched while typing.
 */
import {useState} from 'react'
import {ScrollFrame} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {PasswordValidator} from './PasswordValidator'
import {TextInput} from './TextInput'

const NewPassword = () => {
  // A string from the first draw, not undefined, so the rules are judged at once instead of being
  // left unmarked.
  const [password, setPassword] = useState('')
  return (
    <Box m={20}>
      <TextInput label="Password" onChangeText={setPassword} />
      <PasswordValidator password={password} />
    </Box>
  )
}

export const passwordValidatorStories: StoryGroup = {
  kind: 'molecules',
  Frame: ScrollFrame,
  stories: [story('PasswordValidator', NewPassword)],
}
