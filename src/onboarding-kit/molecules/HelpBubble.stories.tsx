/*
 * Shows the help button in different places of its frame and with different anchors for its
 * bubble.
 */
import {centred} from '@/component-catalogue/frames'
import {choiceKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import type {BubbleAnchor} from '@/overlays/message-bubble/MessageBubbleContext'
import {HelpBubble} from './HelpBubble'

const CORE = 'Core Text Styles'
/**
 * The values go to the box as they are, and both place knobs share them, which gives 3 × 3 = 9
 * positions.
 */
const PLACES = {flexStart: 'flex-start', center: 'center', flexEnd: 'flex-end'} as const
type Place = (typeof PLACES)[keyof typeof PLACES]

/**
 * The empty anchor, which leaves the choice to the place on the screen, isn't offered here.
 */
const ANCHORS = {
  topLeft: 'top-left',
  topCenter: 'top-center',
  topRight: 'top-right',
  bottomLeft: 'bottom-left',
  bottomRight: 'bottom-right',
} as const

/**
 * The anchor goes to the bubble; the two place values are spread onto the box around it.
 */
export const helpBubbleStories: StoryGroup = {
  kind: 'molecules',
  Frame: centred(),
  stories: [
    story(
      'HelpBubble',
      ({anchor, ...place}) => (
        <Box width="100%" height="100%" p={50} {...place}>
          <HelpBubble anchor={anchor} message={'Accepted characters: @$!%*#?&""()+,-./:;<=>[]^_`{|}~'} />
        </Box>
      ),
      {
        alignItems: choiceKnob<Place>('Align', PLACES, 'center', CORE),
        justifyContent: choiceKnob<Place>('Justify', PLACES, 'center', CORE),
        anchor: choiceKnob<BubbleAnchor>('Anchor', ANCHORS, 'bottom-left', CORE),
      },
    ),
  ],
}
