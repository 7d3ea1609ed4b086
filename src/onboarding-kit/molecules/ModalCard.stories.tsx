/*
 * Shows a modal card over some background text, with knobs for its colour, its padding and whether
 * a tap beside it closes it. The story itself keeps the open state, and the card is mounted only
 * while that is true.
 */
import {useState} from 'react'
import {booleanKnob, choiceKnob, numberKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {baseTheme} from '@/design-system/theme/baseTheme'
import {Button} from './Button'
import {ModalCard} from './ModalCard'

interface ModalProps {
  backgroundColor: string
  padding: number
  dismissable: boolean
}

/**
 * The card comes last in the box, so it lies over the lines and the button; being absolutely
 * placed, it doesn't shift them. With dismissable off the card offers no closing tap even though
 * onClose is passed, and the button inside it remains the way out.
 */
const Modal = (card: ModalProps) => {
  const [isOpen, setOpen] = useState(true)
  return (
    <Box flex={1} backgroundColor="white" justifyContent="space-between">
      {[1, 2, 3, 4].map((line) => (
        <Text key={line} fontFamily="regular" textAlign="center">
          Background Content!
        </Text>
      ))}
      <Button mb={30} onPress={() => setOpen(!isOpen)}>
        Open Modal
      </Button>
      {isOpen ? (
        <ModalCard accessibilityLabel="Sample" {...card} onClose={() => setOpen(false)}>
          <Text fontSize={36} fontFamily="black" mb={30}>
            {"HI I'M A MODAL"}
          </Text>
          <Text fontFamily="regular">
            You can add any BoxProps to the modal card that you want, like padding or background color
          </Text>
          <Text fontFamily="regular" mt={10}>
            Unless dismissable is set to false, you can tap on my background to close me
          </Text>
          <Button mt={30} onPress={() => setOpen(false)}>
            Close Me
          </Button>
        </ModalCard>
      ) : null}
    </Box>
  )
}

/**
 * The knobs start with the values the card falls back on by itself: white, 30 and dismissable.
 */
export const modalCardStories: StoryGroup = {
  kind: 'molecules',
  stories: [
    story('ModalCard', Modal, {
      backgroundColor: choiceKnob<string>('Background Color', baseTheme.colors, baseTheme.colors.white),
      padding: numberKnob('Padding', 30),
      dismissable: booleanKnob('Dimissable', true),
    }),
  ],
}
