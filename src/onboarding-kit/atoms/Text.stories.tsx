/*
 * Lets the older kit's text be tried out with knobs for its look, its words and the colour behind
 * it. The knob values arrive in one object, which the story splits between the loading sample, the
 * box and the text.
 */
import {centred} from '@/component-catalogue/frames'
import {SkeletonSample} from '@/component-catalogue/SkeletonSample'
import {
  booleanKnob,
  choiceKnob,
  numberKnob,
  story,
  textKnob,
  type StoryGroup,
} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {baseTheme} from '@/design-system/theme/baseTheme'
import {Text, type TextProps} from './Text'
import type {Weight} from './weight'

/**
 * Kept in one place so that the knobs that carry it agree to the letter.
 */
const CORE = 'Core Text Styles'
const {colors} = baseTheme
/**
 * The literal types are needed here: as plain strings these values wouldn't fit the textAlign
 * knob.
 */
const ALIGNMENTS = {Left: 'left', Center: 'center', Right: 'right'} as const
/**
 * The numbers stand only in the labels; the values are names that weightFaces knows.
 */
const WEIGHTS = {'Regular (400)': 'regular', 'Bold (700)': 'bold', 'Black (900)': 'black'} as const
/**
 * None maps to undefined, which is also the knob's starting value, so the text begins without a
 * decoration.
 */
const DECORATIONS = {None: undefined, Underline: 'underline', 'Line Through': 'line-through'} as const

/**
 * What is left after isLoading, backgroundColor and text are taken out is spread onto Text, so a
 * new knob for the look must be keyed by the exact name of a Text prop.
 */
export const olderTextStories: StoryGroup = {
  kind: 'atoms',
  Frame: centred(),
  stories: [
    story(
      'Text',
      ({isLoading, backgroundColor, text, ...look}) => (
        <SkeletonSample isLoading={isLoading}>
          <Box
            alignItems="flex-start"
            justifyContent="center"
            width="100%"
            height="100%"
            p={20}
            backgroundColor={backgroundColor}
          >
            <Text width="100%" {...look}>
              {text}
            </Text>
          </Box>
        </SkeletonSample>
      ),
      {
        isLoading: booleanKnob('Skeleton Loader'),
        backgroundColor: choiceKnob<string>(
          'Background Color',
          {white: colors.white, black: colors.black},
          colors.white,
        ),
        textAlign: choiceKnob<TextProps['textAlign']>('Text Align', ALIGNMENTS, 'left', CORE),
        fontSize: numberKnob('Font Size', 16, CORE),
        weight: choiceKnob<Weight>('Font Weight', WEIGHTS, 'regular', CORE),
        fontStyle: choiceKnob<TextProps['fontStyle']>(
          'Font Style',
          {Italic: 'italic', Normal: 'normal'},
          'normal',
          CORE,
        ),
        textDecoration: choiceKnob<TextProps['textDecoration']>(
          'Text Decoration',
          DECORATIONS,
          undefined,
          CORE,
        ),
        color: choiceKnob<string>('Color', colors, colors.black),
        text: textKnob('Text', 'ZUNTO', CORE),
      },
    ),
  ],
}
