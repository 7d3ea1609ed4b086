/*
 * Shows the older checkbox with a knob that disables it.
 */
import {useState} from 'react'
import {booleanKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {Checkbox} from './Checkbox'

/**
 * Stands in for the owner: the checkbox keeps no state, so without this one a press would leave
 * the box as it was.
 */
const Toggle = ({disabled}: {disabled: boolean}) => {
  const [isChecked, setChecked] = useState(false)
  return (
    <Box p={20}>
      <Checkbox
        label="Toggle checkbox"
        isChecked={isChecked}
        onChange={() => setChecked(!isChecked)}
        disabled={disabled}
      />
    </Box>
  )
}

export const checkboxStories: StoryGroup = {
  kind: 'molecules',
  stories: [story('Checkbox', Toggle, {disabled: booleanKnob('Disabled')})],
}
