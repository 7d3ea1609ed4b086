/*
 * Puts `Divider` into the component catalogue, between two lines of text that make its margins
 * visible. The knobs' values reach the drawing function as its props, under the same keys.
 */
import {centred} from '@/component-catalogue/frames'
import {choiceKnob, numberKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import {baseTheme} from '@/design-system/theme/baseTheme'

const CORE = 'Core Text Styles'

/**
 * `fontSize` is taken out for the two texts and the rest is spread into `Divider`, so a knob added
 * here must bear the name of one of its props.
 */
export const dividerStories: StoryGroup = {
  kind: 'atoms',
  Frame: centred(),
  stories: [
    story(
      'Divider',
      ({fontSize, ...line}) => (
        <Box alignItems="flex-start" justifyContent="center" width="100%" height="100%" p={20}>
          <Text fontFamily="bold" color="black" fontSize={fontSize}>
            ZUNTO ABOVE DIVIDER
          </Text>
          <Divider {...line} />
          <Text fontFamily="bold" color="black" fontSize={fontSize}>
            ZUNTO BELOW DIVIDER
          </Text>
        </Box>
      ),
      {
        fontSize: numberKnob('Font Size', 16, CORE),
        backgroundColor: choiceKnob<string>('Color', baseTheme.colors, baseTheme.colors.greyLight, CORE),
        marginTop: numberKnob('Margin Top', 30, CORE),
        marginBottom: numberKnob('Margin Bottom', 30, CORE),
      },
    ),
  ],
}
