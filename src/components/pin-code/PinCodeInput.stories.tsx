/*
 * Shows the pin input in the component catalogue in two ways: readonly with a fixed code, and
 * editable with the current code printed below it.
 */
import {useState} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {PinCodeInput} from './PinCodeInput'

const Typed = () => {
  // The input keeps no code of its own, so without this state a typed character would not stay in
  // its box.
  const [code, setCode] = useState('')
  return (
    <Box p={20} gap={20}>
      <PinCodeInput length={4} value={code} onChange={setCode} autoCapitalize />
      <Text variant="body1-book" textAlign="center">
        Code: {code || 'none'}
      </Text>
    </Box>
  )
}

export const pinCodeInputStories: StoryGroup = {
  kind: 'PinCodeInput',
  Frame: centred({flex: 1, p: 20}),
  stories: [story('readonly', () => <PinCodeInput readonly value="1234" length={4} />)],
}

export const typedPinCodeStories: StoryGroup = {
  kind: 'PinCodeInput',
  stories: [story('typed', Typed)],
}
