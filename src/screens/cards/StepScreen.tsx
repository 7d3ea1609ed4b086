import type {ComponentProps} from 'react'
import {ScrollView} from 'react-native'
import {StepCard} from './StepCard'

/** A step that is a screen of its own. */
export const StepScreen = (card: ComponentProps<typeof StepCard>) => (
  <ScrollView>
    <StepCard {...card} />
  </ScrollView>
)
