/*
 * Puts the small card components and the success card into the catalogue, as two stories without
 * knobs. Enabled and disabled tiles stand next to each other, so that their difference shows.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {HelpPopover} from '../help/HelpPopover'
import {MoreInfoButton} from '../help/MoreInfoButton'
import {CardIconButton} from './CardIconButton'
import {CardOption} from './CardOption'
import {InfoCard} from './InfoCard'
import {SuccessCard} from './SuccessCard'
import {ZuntoLink} from './ZuntoLink'

const nothing = () => {}

/**
 * The two kinds of tile are disabled differently: CardOption is given another drawing by name,
 * while CardIconButton looks for a quiet picture itself.
 */
const Tiles = () => (
  <Box p={10} gap={20} backgroundColor="lightGrey">
    <Box flexDirection="row">
      <CardOption svg="AddFunds" title="Add Funds" onPress={nothing} />
      <CardOption svg="SendMoneyDisabled" title="Send Money" disabled />
    </Box>
    <Box flexDirection="row" gap={10}>
      <CardIconButton icon="lockCard" label="Lock" onPress={nothing} />
      <CardIconButton icon="setTask" label="New task" onPress={nothing} disabled />
    </Box>
    <InfoCard>
      <Text variant="body2" color="white">
        This card is locked. Ask your parent to unlock it.
      </Text>
    </InfoCard>
    <Box flexDirection="row" alignItems="center" justifyContent="space-around">
      <HelpPopover color="yellow" message="A new card ends the old one." />
      <MoreInfoButton about="This card" onPress={nothing} />
      <ZuntoLink label="Forgot Password?" onPress={nothing} />
    </Box>
  </Box>
)

/**
 * Plain strings let the card style the title as a header and the paragraph as body text; elements
 * would be placed as they are. An array of button props gives one button for each entry, in this
 * order.
 */
const Success = () => (
  <SuccessCard
    iconSource="mailSentIconNew"
    title="Your password has been changed"
    paragraph="Sign in with it from now on."
    buttonProps={[{label: 'Done'}, {label: 'Sign In', theme: 'secondary'}]}
  />
)

export const cardComponentStories: StoryGroup = {
  kind: 'Cards',
  stories: [story('tiles', Tiles), story('SuccessCard', Success)],
}
