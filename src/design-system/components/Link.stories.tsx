/*
 * Shows links inside running text in the component catalogue: one in regular text, and two in bold
 * green text to compare an inherited look with a colour set by hand. The label and disabled knobs
 * are spread into all three links.
 */
import {centred} from '@/component-catalogue/frames'
import {booleanKnob, story, textKnob, type StoryGroup} from '@/component-catalogue/story'
import {showAlert} from '@/platform/alert'
import {Box} from './Box'
import {Link} from './Link'
import {Text} from './Text'

const onPress = () => showAlert('Pressed', 'I worked!')

/**
 * The last link sets `color` after the spread. The `{' '}` pieces keep the spaces around the
 * links, as JSX drops white space at line breaks.
 */
export const linkStories: StoryGroup = {
  kind: 'atoms',
  Frame: centred({p: 20}),
  stories: [
    story(
      'Link',
      (link) => (
        <Box>
          <Text fontFamily="regular">
            This line of text includes{' '}
            <Link {...link} onPress={onPress}>
              a link that you can tap.
            </Link>{' '}
          </Text>
          <Box my={20}>
            <Text fontFamily="bold" color="greenDark">
              The link will only{' '}
              <Link {...link} onPress={onPress}>
                inherit the fontWeight style
              </Link>{' '}
              {"from it's parent Text component, so you must remember to "}
              <Link {...link} color="greenDark" onPress={onPress}>
                manually style the Link as well
              </Link>
            </Text>
          </Box>
        </Box>
      ),
      {
        accessibilityLabel: textKnob('Accessibility Label', 'Click me! Tap to open the link.'),
        disabled: booleanKnob('Disabled'),
      },
    ),
  ],
}
