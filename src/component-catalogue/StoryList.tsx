import {ScrollView} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import type {ShownStory} from './Catalogue'
import type {StoryKind} from './loadStories'

interface StoryListProps {
  kinds: readonly StoryKind[]
  onOpen: (shown: ShownStory) => void
}

const storiesOf = (files: StoryKind['files']): ShownStory[] =>
  files.flatMap((group) => group.stories.map((story) => ({group, story})))

export const StoryList = ({kinds, onOpen}: StoryListProps) => (
  <ScrollView style={{backgroundColor: '#f3f3f3'}} contentContainerStyle={{padding: 20}}>
    <Text variant="hero" accessibilityRole="header" aria-level={1} mb={20}>
      Components
    </Text>
    {kinds.map(({kind, files}) => (
      <Box key={kind} mb={25}>
        <Text variant="h2" accessibilityRole="header" aria-level={2} mb={10}>
          {kind}
        </Text>
        <Box backgroundColor="white" borderRadius={15} shadow="medium" overflow="hidden">
          {storiesOf(files).map(({group, story}, index) => (
            <TouchableBox
              key={story.name}
              accessibilityLabel={`${kind}: ${story.name}`}
              px={20}
              minHeight={48}
              justifyContent="center"
              borderTopWidth={index === 0 ? 0 : 1}
              borderTopColor="lightGrey"
              onPress={() => onOpen({group, story})}
            >
              <Text variant="body1-book">{story.name}</Text>
            </TouchableBox>
          ))}
        </Box>
      </Box>
    ))}
  </ScrollView>
)
