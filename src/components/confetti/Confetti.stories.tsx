/*
 * Lets the catalogue throw confetti by a button, at a strength chosen with a knob. Nothing falls
 * before the press, and changing the strength clears what is still falling.
 */
import {useRef} from 'react'
import {Confetti, type ConfettiHandle} from './Confetti'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {centred, fullScreen} from '@/component-catalogue/frames'
import {choiceKnob, story, type StoryGroup} from '@/component-catalogue/story'

const Party = ({strength}: {strength: number}) => {
  const confetti = useRef<ConfettiHandle>(null)
  return (
    <Box flex={1} alignSelf="stretch" justifyContent="center" alignItems="center">
      <Button onPress={() => confetti.current?.start()}>Winner, Gagnant!</Button>
      <Confetti ref={confetti} strength={strength} />
    </Box>
  )
}

/**
 * At 0.5, where the knob starts, 200 pieces fall, each handful 47.5 ms after the last.
 */
const STRENGTHS = {'1': 1, '0.1': 0.1, '0.5': 0.5}

export const confettiStories: StoryGroup = {
  kind: 'Confetti',
  Frame: centred(fullScreen),
  stories: [story('Primary', Party, {strength: choiceKnob('Strength', STRENGTHS, 0.5)})],
}
