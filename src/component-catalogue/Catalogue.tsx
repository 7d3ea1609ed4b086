import {useEffect, useState} from 'react'
import {SafeAreaView} from 'react-native-safe-area-context'
import {phone} from '@/design-system/theme/phone'
import {SafeAreaProvider} from '@/platform/safeArea'
import {splash} from '@/platform/splash'
import {loadStories} from './loadStories'
import type {Story, StoryGroup} from './story'
import {StoryList} from './StoryList'
import {StoryScreen} from './StoryScreen'

export interface ShownStory {
  group: StoryGroup
  story: Story
}

const kinds = loadStories()

export default function Catalogue() {
  const [shown, setShown] = useState<ShownStory>()
  const [knobValues, setKnobValues] = useState<Record<string, Record<string, unknown>>>({})
  const key = shown ? `${shown.group.kind}/${shown.story.name}` : ''

  useEffect(() => {
    void splash.hide()
  }, [])

  return (
    <SafeAreaProvider initialMetrics={phone.room}>
      <SafeAreaView role="main" style={{flex: 1, backgroundColor: 'white'}}>
        {shown ? (
          <StoryScreen
            key={key}
            {...shown}
            changed={knobValues[key]}
            onChange={(changed) => setKnobValues({...knobValues, [key]: changed})}
            onClose={() => setShown(undefined)}
          />
        ) : (
          <StoryList kinds={kinds} onOpen={setShown} />
        )}
      </SafeAreaView>
    </SafeAreaProvider>
  )
}
