/*
 * Gathers the notice cards into one group for the component catalogue. Each story is a component
 * without props, so the small wrappers here supply the texts and state that a card needs, and the
 * group names one frame for them all.
 */
import {useState} from 'react'
import {Box} from '@/design-system/components/Box'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {FamilyFrame} from '../family/storyFamily'
import {AddCard} from './AddCard'
import {ChildNotSignedInCard} from './ChildNotSignedInCard'
import {InformationMessage, InformationMessageVariantEnum} from './InformationMessage'
import {NoActivityCard} from './NoActivityCard'

/**
 * Plays the parent's part in closing: `onClose` sets `isClosed` after the collapse, and the card
 * changes to its closed message.
 */
const Offer = () => {
  const [isClosed, setClosed] = useState(false)
  return (
    <Box p={20}>
      <AddCard
        title="Set up an allowance"
        message="Your child gets it every week, and learns to plan with it."
        closedMessage="You can set up an allowance later."
        isClosed={isClosed}
        onClose={() => setClosed(true)}
        onPress={() => {}}
      />
    </Box>
  )
}

/**
 * Goes through the values of the enum, so a new variant appears here by itself.
 */
const Messages = () => (
  <Box p={20} gap={20}>
    {Object.values(InformationMessageVariantEnum).map((variant) => (
      <InformationMessage key={variant} variant={variant}>
        Money that is sent today arrives within one or two working days.
      </InformationMessage>
    ))}
  </Box>
)

const Nothing = () => (
  <Box p={20}>
    <NoActivityCard />
  </Box>
)

export const noticeCardStories: StoryGroup = {
  kind: 'Notices',
  Frame: FamilyFrame,
  stories: [
    story('AddCard', Offer),
    story('InformationMessage', Messages),
    story('NoActivityCard', Nothing),
    story('ChildNotSignedInCard', ChildNotSignedInCard),
  ],
}
