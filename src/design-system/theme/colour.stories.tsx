/*
 * Shows each colour of the design system as a named swatch, in one scrolling story. The list comes
 * from the keys of `designColors`, so a new colour appears by itself, while those found only in
 * the older palette are left out.
 */
import {ScrollView} from 'react-native'
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from '../components/Box'
import {Text} from '../components/Text'
import {designColors, type ColorName} from './theme'

/**
 * `tabIndex` lets a keyboard reach the list to scroll it. In each swatch, 60 less twice the border
 * of 2 and twice the padding of 2 leaves 52 for the colour; its radius is 10 - 2 - 2 = 6.
 */
const Swatches = () => (
  <ScrollView tabIndex={0} style={{flex: 1, width: '100%'}}>
    <Box alignItems="center">
      {(Object.keys(designColors) as ColorName[]).map((name) => (
        <Box key={name} justifyContent="center" alignItems="center" px={20} mt={40} width={200}>
          <Text variant="body1-book">{name}</Text>
          <Box
            width={60}
            height={60}
            mt={5}
            p={2}
            borderWidth={2}
            borderColor="mediumGrey"
            borderRadius={10}
            backgroundColor="white"
          >
            <Box flex={1} borderRadius={6} backgroundColor={name} />
          </Box>
        </Box>
      ))}
    </Box>
  </ScrollView>
)

export const colourStories: StoryGroup = {
  kind: 'Colours',
  Frame: centred({flex: 1, width: '100%'}),
  stories: [story('colours', Swatches)],
}
