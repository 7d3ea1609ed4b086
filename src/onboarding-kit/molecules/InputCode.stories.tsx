/*
 * Shows the code field with a limit of four characters and a knob for its error message.
 */
import {useState} from 'react'
import {story, textKnob, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {InputCode} from './InputCode'

/**
 * Keeps the typed code, since the field is given its value from outside; the error goes straight
 * through.
 */
const Code = ({error}: {error: string}) => {
  const [code, setCode] = useState('')
  return (
    <Box p={20}>
      <InputCode
        maxLength={4}
        accessibilityLabel="Enter the one time code you received"
        value={code}
        onChangeText={setCode}
        error={error}
      />
    </Box>
  )
}

export const inputCodeStories: StoryGroup = {
  kind: 'molecules',
  stories: [story('InputCode', Code, {error: textKnob('Error Message')})],
}
