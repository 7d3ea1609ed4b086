import type {ComponentProps} from 'react'
import {ScrollView} from 'react-native'
import {TaskCard} from './TaskCard'

/** A task card that is a screen of its own. */
export const TaskScreen = (card: ComponentProps<typeof TaskCard>) => (
  <ScrollView>
    <TaskCard {...card} />
  </ScrollView>
)
