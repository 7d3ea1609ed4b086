/*
 * Draws every listed colour as a bar with its own name written on it, grouped under the title of
 * its palette. The lists are written by hand, so a colour of the theme appears here only once it
 * has been added to one.
 */
import {ScrollFrame} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {ColorName} from '@/design-system/theme/theme'

/**
 * The keys serve as headings, in the order written here. The type admits only names that the theme
 * knows.
 */
const PALETTES: Record<string, readonly ColorName[]> = {
  baseColors: ['black', 'white', 'yellow', 'green', 'grey', 'pink', 'turquoise'],
  tints: [
    'greyLightest',
    'greyLight',
    'greyDark',
    'yellowLightest',
    'yellowLight',
    'yellowDark',
    'greenLightest',
    'greenLight',
    'greenDark',
    'pinkLightest',
    'pinkLight',
    'pinkDark',
    'turquoiseLightest',
    'turquoiseLight',
    'turquoiseDark',
  ],
  uiColors: ['errorRed', 'borderColor'],
}
/**
 * Bars that need white text to be readable; on the others the name is black. A dark colour added
 * above belongs here too.
 */
const DARK: readonly ColorName[] = ['black', 'greyDark', 'greenDark', 'pinkDark', 'errorRed']

const Swatches = () => (
  <Box justifyContent="center" alignItems="center" py={20}>
    {Object.entries(PALETTES).map(([title, names]) => (
      <Box key={title} mb={10}>
        <Text fontFamily="bold">{title}</Text>
        {names.map((name) => (
          <Box key={name} m={2} height={20} width={200} backgroundColor={name}>
            <Text fontFamily="regular" color={DARK.includes(name) ? 'white' : 'black'}>
              {name}
            </Text>
          </Box>
        ))}
      </Box>
    ))}
  </Box>
)

export const baseColorStories: StoryGroup = {
  kind: 'base',
  Frame: ScrollFrame,
  stories: [story('colors', Swatches)],
}
