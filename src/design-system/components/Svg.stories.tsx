/*
 * Draws each name in the registry's list at 60 by 60 under its own name, in one scrolling column.
 * A name added to that list shows up here by itself.
 */
import {ScrollView} from 'react-native'
import {svgNames} from '../assets/names'
import {centred} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {Box} from './Box'
import {Svg} from './Svg'
import {Text} from './Text'

/**
 * The tab index lets a browser's keyboard reach the list and scroll it.
 */
const Drawings = () => (
  <ScrollView tabIndex={0} style={{flex: 1}}>
    {svgNames.map((name) => (
      <Box key={name} justifyContent="center" alignItems="center" px={20} mt={40} width={400} maxWidth="100%">
        <Text variant="body1-book">{name}</Text>
        <Svg source={name} width={60} height={60} mt={10} />
      </Box>
    ))}
  </ScrollView>
)

export const svgStories: StoryGroup = {
  kind: 'Svg',
  Frame: centred({flex: 1, width: '100%'}),
  stories: [story('svgs', Drawings)],
}
