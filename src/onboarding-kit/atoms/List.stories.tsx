/*
 * Puts the list and its items on show in the component catalogue. One story draws two whole lists,
 * the other draws single items with and without a bullet. Both stack their samples in a padded
 * box, each sample under a blue caption that names the case. Neither story takes knobs, so a new
 * case is added as another caption and sample.
 */
import {ScrollFrame} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {StyledText, Text} from '@/design-system/components/Text'
import {List, ListItem} from './List'

const Title = ({children}: {children: string}) => (
  <Text fontFamily="regular" fontSize={30} mb={10}>
    {children}
  </Text>
)

const Caption = ({children}: {children: string}) => (
  <Text fontFamily="regular" color="#0000ff" fontSize={16} mb={10}>
    {children}
  </Text>
)

const Bold = ({children}: {children: string}) => <StyledText fontFamily="bold">{children}</StyledText>

const FILLER =
  'Lorem Ipsum is simply dummy text of the printing and typesetting industry. ' +
  'It has been the standard filler ever since.'

/**
 * List numbers nothing by itself: the 1 and 2 of the first sample are bullets passed by hand. In
 * the second sample the rows are centred as wholes, and the shared width of 100 keeps the emojis
 * in one column although the names differ in length.
 */
const Lists = () => (
  <Box p={20}>
    <Title>List</Title>
    <Text fontFamily="regular">
      {
        'The purpose of the "List" component is to provide an easy way to build lists with proper indexing and standard styling\n\n'
      }
    </Text>
    <Caption>List - numbered</Caption>
    <List
      name="numbered list"
      items={[
        <ListItem key="first" bullet={<Bold>1</Bold>}>
          <Bold>Test list item</Bold>
          <Text fontFamily="regular">{FILLER}</Text>
        </ListItem>,
        <ListItem key="second" bullet={<Bold>2</Bold>}>
          <Bold> Test list item </Bold>
        </ListItem>,
      ]}
    />
    <Caption>List - emojis - center aligned</Caption>
    <List
      name="emoji list"
      align="center"
      items={[
        ['😃', ' Smile! '],
        ['😂', ' Laugh '],
        ['😭', ' Cry '],
      ].map(([emoji, name]) => (
        <ListItem key={name} style={{width: 100}} bullet={<Text>{emoji}</Text>}>
          <Bold>{name}</Bold>
        </ListItem>
      ))}
    />
  </Box>
)

/**
 * An item also works outside a List. Without a bullet nothing is drawn in its place, so the text
 * starts at the left edge.
 */
const ListItems = () => (
  <Box p={20}>
    <Title>List Item</Title>
    <Text fontFamily="regular">
      {
        'The purpose of the "List Item" component is to provide an easy way to create building blocks for lists.\n\n'
      }
    </Text>
    <Caption>List Item - no bullet</Caption>
    <ListItem>
      <Text fontFamily="regular">Test list item</Text>
    </ListItem>
    <Caption>List Item - with bullet</Caption>
    <ListItem bullet={<Bold>1.</Bold>}>
      <Bold>Test list item</Bold>
      <Text fontFamily="regular">Lorem ipsum</Text>
    </ListItem>
  </Box>
)

export const listStories: StoryGroup = {
  kind: 'atoms',
  Frame: ScrollFrame,
  stories: [story('List', Lists), story('List Item', ListItems)],
}
