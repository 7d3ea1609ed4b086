/*
 * Shows the progress bar with a step that can be moved by hand. One state value feeds both the bar
 * and the caption below it, and the two buttons change it by one. The buttons set no bounds, while
 * the bar keeps its last counted step: after 5, Next makes the caption say 6 and the bar stays
 * full.
 */
import {useState} from 'react'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {Button} from './Button'
import {ProgressBar} from './ProgressBar'

const Steps = () => {
  const [step, setStep] = useState(2)
  return (
    <Box justifyContent="center" alignItems="center">
      <Box width="100%" height={6}>
        <ProgressBar config={{totalSteps: 5, initialStep: step}} step={step} />
      </Box>
      <Text fontFamily="regular" mt={30}>
        Total Steps: 5 | Current Step: {step}
      </Text>
      <Box flexDirection="row" mt={30}>
        <Button px={20} mr={30} onPress={() => setStep(step - 1)}>
          Previous
        </Button>
        <Button px={20} onPress={() => setStep(step + 1)}>
          Next
        </Button>
      </Box>
    </Box>
  )
}

export const progressBarStories: StoryGroup = {
  kind: 'molecules',
  stories: [story('Progress Bar', Steps)],
}
