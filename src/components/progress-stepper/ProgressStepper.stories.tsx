/*
 * Shows the step indicator in the component catalogue three times: one moved by two buttons, one
 * fixed at the last of three steps and one fixed at the fourth of five. The buttons change the
 * selected key held in state, which lets the animation be watched in both directions.
 */
import {useState} from 'react'
import {ProgressStepper} from './ProgressStepper'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {reportAction} from '@/component-catalogue/ActionsPanel'
import {story, type StoryGroup} from '@/component-catalogue/story'

const threeSteps = [
  {label: 'Scan your ID', key: 'scan'},
  {label: 'Take a Selfie', key: 'selfie'},
  {label: 'Tell us about yourself', key: 'about'},
]
const fiveSteps = [...threeSteps, {key: 'something', label: 'else'}, {key: 'another', label: 'thing'}]

const Steppers = () => {
  const [selected, setSelected] = useState('scan')
  const move = (by: number) => {
    const from = threeSteps.findIndex(({key}) => key === selected)
    // Beyond either end this is undefined: going back from 'scan' reads index -1. The press is
    // still reported, with `isInList` false, but the selection stays where it is.
    const next = threeSteps[from + by]
    reportAction('step', {from, to: from + by, isInList: !!next})
    if (next) setSelected(next.key)
  }
  return (
    <Box>
      <ProgressStepper steps={threeSteps} selectedKey={selected} />
      <Box flexDirection="row" justifyContent="space-evenly" my={50}>
        <TouchableBox p={14} onPress={() => move(-1)}>
          <Text variant="body1">Go to previous</Text>
        </TouchableBox>
        <TouchableBox p={14} onPress={() => move(1)}>
          <Text variant="body1">Go to next</Text>
        </TouchableBox>
      </Box>
      <ProgressStepper steps={threeSteps} selectedKey="about" />
      <Box py={50} />
      <ProgressStepper steps={fiveSteps} selectedKey="something" />
    </Box>
  )
}

export const progressStepperStories: StoryGroup = {
  kind: 'ProgressStepper',
  stories: [story('original', Steppers)],
}
