/*
 * Shows the text variants in two ways: one sample whose variant and words are chosen by knobs, and
 * a table of them all. Both draw on the same list of names.
 */
import {centred} from '@/component-catalogue/frames'
import {choiceKnob, sameNames, story, textKnob, type StoryGroup} from '@/component-catalogue/story'
import {textVariants, type TextVariant} from '../theme/textVariants'
import {Box} from './Box'
import {Text} from './Text'

/**
 * The keys are typed as plain strings, hence the cast. A variant added to the theme appears in the
 * choice and in the table without a change here.
 */
const variants = Object.keys(textVariants) as TextVariant[]

/**
 * Each name is written in its own variant, in a column of fixed width, so that the rows line up.
 */
const AllVariants = () => (
  <Box width="100%">
    {variants.map((variant) => (
      <Box key={variant} flexDirection="row" px={20} mt={5}>
        <Box flex={1} pr={10}>
          <Text variant={variant} textAlign="right">
            Text Variant:
          </Text>
        </Box>
        <Box width={140}>
          <Text variant={variant}>{variant}</Text>
        </Box>
      </Box>
    ))}
  </Box>
)

export const textStories: StoryGroup = {
  kind: 'Text',
  Frame: centred(),
  stories: [
    story(
      'variants',
      ({variant, text}) => (
        <Box>
          <Text variant={variant}>{text}</Text>
        </Box>
      ),
      {
        variant: choiceKnob<TextVariant>('Variant', sameNames(variants), 'hero'),
        text: textKnob('Text', 'Hello zunto!'),
      },
    ),
    story('all', AllVariants),
  ],
}
