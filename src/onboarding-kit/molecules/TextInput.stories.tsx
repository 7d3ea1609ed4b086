/*
 * Lays out the text field's states one below the other, each under a caption: empty, filled, with
 * an error, disabled, and with texts long enough to show how they wrap or are cut. The fields hold
 * their own text, so the samples need no state.
 */
import {ScrollFrame} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TextInput, type TextInputProps} from './TextInput'

/**
 * The caption is taken out first, so that the rest can go to the field unchanged.
 */
const Sample = ({caption, ...input}: TextInputProps & {caption: string}) => (
  <>
    <Text fontFamily="regular">{caption}</Text>
    <TextInput {...input} />
  </>
)

const Samples = () => (
  <Box m={20}>
    <Sample caption="BASE" label="First Name" />
    <Sample caption="ENTERED" label="First Name" defaultValue="has Value" />
    <Sample caption="NEGATIVE" label="First Name" error="Hint" />
    <Sample caption="DISABLED" label="First Name" defaultValue="has Value" editable={false} />
    <Sample
      caption="LONG TEXT"
      label="This is a long text in the label to test scaling and let's see how it works"
      error="some error occured"
      disclaimer="Your verification will be sent to this address."
    />
  </Box>
)

export const textInputStories: StoryGroup = {
  kind: 'molecules',
  Frame: ScrollFrame,
  stories: [story('TextInput', Samples)],
}
