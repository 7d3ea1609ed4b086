import {type PropsWithChildren, Fragment} from 'react'
import Feather from '@expo/vector-icons/Feather'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {MessageBubbleProvider} from '@/overlays/message-bubble/MessageBubbleProvider'
import type {ShownStory} from './Catalogue'
import {catalogueAddons} from './catalogueAddons'

const StoryCanvas = ({children}: PropsWithChildren) => (
  <Box flex={1} justifyContent="center" alignItems="stretch" backgroundColor="white">
    {children}
  </Box>
)

/** What every story can count on: nothing else of the application runs here. */
const CatalogueStoryFrame = ({children}: PropsWithChildren) => (
  <MessageBubbleProvider>
    <StoryCanvas>{children}</StoryCanvas>
  </MessageBubbleProvider>
)

interface StoryScreenProps extends ShownStory {
  changed?: Record<string, unknown>
  onChange: (changed: Record<string, unknown>) => void
  onClose: () => void
}

/** One story with the controls of its properties below it. */
export const StoryScreen = ({group, story, changed = {}, onChange, onClose}: StoryScreenProps) => {
  const {Sample, knobs} = story
  const Frame = group.Frame ?? Fragment
  const initial = Object.fromEntries(Object.entries(knobs).map(([name, knob]) => [name, knob.initial]))
  const values = {...initial, ...changed}
  return (
    <Box flex={1}>
      <Box flexDirection="row" alignItems="center" borderBottomWidth={1} borderBottomColor="lightGrey">
        <TouchableBox accessibilityLabel="All components" p={16} onPress={onClose}>
          <Feather name="chevron-left" size={24} color="black" />
        </TouchableBox>
        <Text variant="h2" accessibilityRole="header" aria-level={1} flex={1} pr={16}>
          {group.kind === story.name ? story.name : `${group.kind}: ${story.name}`}
        </Text>
      </Box>
      <Box flex={1} overflow="hidden">
        <CatalogueStoryFrame>
          <Frame>
            <Sample {...values} />
          </Frame>
        </CatalogueStoryFrame>
      </Box>
      {catalogueAddons.map((Panel, index) => (
        <Panel
          key={index}
          knobs={knobs}
          values={values}
          onChange={(name, value) => onChange({...changed, [name]: value})}
        />
      ))}
    </Box>
  )
}
