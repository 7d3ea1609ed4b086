/*
 * Shows lists, collapsible parts and a phone number in the component catalogue. The first three
 * stories share one set of sample steps, and the last has a sentence of its own. Each story is a
 * plain component handed to `story`; a knob feeds `showDivider` to both marked lists at once.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {booleanKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {CollapsibleSectionAnimated} from '@/onboarding-kit/molecules/CollapsibleSectionAnimated'
import {CollapsibleItem} from '../collapsible/CollapsibleItem'
import {PhoneNumber} from '../PhoneNumber'
import {BulletList, NumberedList} from './markedLists'

/**
 * The key of each element is its own text, so the texts must differ; `Collapsible` takes the same
 * key for the item around it.
 */
const items = [
  'Take a picture of your card',
  'Take a selfie; it is compared with the picture on your card and then deleted',
  'Tell us about yourself',
].map((step) => (
  <Text key={step} variant="body1-book">
    {step}
  </Text>
))

const Lists = ({showDivider}: {showDivider: boolean}) => (
  <Box p={20} gap={40}>
    <NumberedList name="steps" items={items} showDivider={showDivider} />
    <BulletList name="tips" items={items} showDivider={showDivider} />
  </Box>
)

const Collapsible = () => (
  <Box p={20}>
    {items.map((item, index) => (
      <CollapsibleItem
        key={item.key}
        accessibilityLabel={`Step ${index + 1}`}
        label={<Text variant="body1-bold">Step {index + 1}</Text>}
      >
        {item}
      </CollapsibleItem>
    ))}
  </Box>
)

const Section = () => (
  <CollapsibleSectionAnimated label={<Text variant="body2-bold">Terms and Conditions</Text>}>
    {items[1]}
  </CollapsibleSectionAnimated>
)

/**
 * JSX drops white space at a line break, so the spaces around the number are written out.
 */
const Support = () => (
  <Text variant="body1-book" m={20}>
    Please call us at{' '}
    <PhoneNumber phone="+18005550142" variant="body1-bold">
      +1(800) 555-0142
    </PhoneNumber>{' '}
    about a lost card.
  </Text>
)

export const listStoriesOfComponents: StoryGroup = {
  kind: 'Lists',
  stories: [
    story('marked lists', Lists, {showDivider: booleanKnob('showDivider')}),
    story('CollapsibleItem', Collapsible),
    story('CollapsibleSectionAnimated', Section),
    story('PhoneNumber', Support),
  ],
}
