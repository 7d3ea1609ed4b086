/*
 * Shows a Card at full width on a grey frame in the component catalogue, filled with a heading, a
 * paragraph and a button.
 */
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Button} from './Button'
import {Card} from './Card'
import {Text} from './Text'

/**
 * The paragraph and the button each bring their own `mt={20}` as the gap to what stands above.
 */
export const cardStories: StoryGroup = {
  kind: 'Card',
  Frame: centred({flex: 1, p: 20, backgroundColor: 'grey'}),
  stories: [
    story('Card', () => (
      <Card width="100%">
        <Text variant="h2" textAlign="center">
          Card Component
        </Text>
        <Text variant="body1-book" textAlign="center" mt={20}>
          Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore
          et dolore magna aliqua. Ut enim ad minim veniam
        </Text>
        <Button mt={20}>Submit</Button>
      </Card>
    )),
  ],
}
