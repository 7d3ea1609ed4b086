import {lazy, Suspense, useState, type ComponentType} from 'react'
import {View} from 'react-native'
import {ScrollFrame} from '@/component-catalogue/frames'
import {choiceKnob, sameNames, story, type StoryGroup} from '@/component-catalogue/story'

type Kit = typeof import('./kit')

const palettes = sameNames<keyof Kit['theme']>([
  'base',
  'dark',
  'grape',
  'crystal',
  'navyBlue',
  'teaGreen',
  'champagne',
  'pastelGray',
])

/** A story that can be seen in every palette. The kit comes as the application loads it. */
const inPalette = (name: string, Sample: ComponentType<Kit>) => {
  const Drawn = lazy(async () => {
    const {kit} = await import('./modal/Reporting')
    const {Box, theme, ThemeProvider} = kit
    return {
      default: ({palette}: {palette: keyof Kit['theme']}) => (
        <ThemeProvider value={theme[palette]}>
          <Box backgroundColor="brandPrimary" pt={16} pb={16} style={{flex: 1}}>
            <Sample {...kit} />
          </Box>
        </ThemeProvider>
      ),
    }
  })
  return story(
    name,
    ({palette}) => (
      <Suspense>
        <Drawn palette={palette} />
      </Suspense>
    ),
    {palette: choiceKnob('palette', palettes, 'base')},
  )
}

const Texts = ({textVariants, Typography}: Kit) =>
  (Object.keys(textVariants) as (keyof Kit['textVariants'])[]).map((variant) => (
    <Typography key={variant} variant={variant} mx={16}>
      {variant}
    </Typography>
  ))

const names = ['Bug', 'Story', 'Task'].map((value) => ({key: value, value}))

const Controls = ({Checkbox, DropListPicker, RadioButton, Switch, TextInput}: Kit) => {
  const [chosen, setChosen] = useState('Bug')
  return (
    <View style={{gap: 16, paddingHorizontal: 8}}>
      <TextInput label="Title" placeholder="What is it about?" />
      <TextInput label="Description" error="Description is required" />
      <DropListPicker label="Issue type" options={names} />
      <DropListPicker label="Project" options={names} defaultValue="Story" error="Project is closed" />
      <Checkbox label="Add the screenshot" defaultValue />
      <Checkbox label="Add the notes" error="Notes are missing" />
      <Switch label="Send it" defaultValue />
      <Switch label="Send it twice" />
      <RadioButton label="Kind" options={names} value={chosen} onChange={setChosen} />
    </View>
  )
}

const Buttons = ({Button, ButtonWithLabel, Typography}: Kit) => (
  <>
    <Button aria-label="Next">
      <Typography mb={0}>›</Typography>
    </Button>
    {[{}, {isLoading: true}, {disabled: true}].map((state, index) => (
      <View key={index} style={{flexDirection: 'row'}}>
        <ButtonWithLabel {...state}>Link account</ButtonWithLabel>
      </View>
    ))}
  </>
)

const Messages = ({Alert}: Kit) => (
  <>
    <Alert alert="Attachments uploaded" />
    <Alert alert="Uploading attachments" isLoading />
    <Alert alert="The attachments couldn’t be uploaded." variant="brandDanger" />
  </>
)

const Sections = ({Avatar, BottomWrapper, CollapsibleView, ModalHeader, Spacing, Tab, Typography}: Kit) => {
  const [tab, setTab] = useState('Preview')
  return (
    <>
      <ModalHeader left={{label: 'Share'}} heading="Feedback" right={{}} />
      <View role="tablist" style={{flexDirection: 'row'}}>
        {['Preview', 'state.json'].map((label) => (
          <Tab key={label} label={label} isSelected={label === tab} onPress={() => setTab(label)} />
        ))}
      </View>
      <CollapsibleView label="Attachments">
        <Spacing margin={16} isHorizontal>
          <Typography>screenshot.png</Typography>
        </Spacing>
      </CollapsibleView>
      <BottomWrapper>
        <Spacing margin={8}>
          <Avatar username="claire" />
        </Spacing>
      </BottomWrapper>
    </>
  )
}

/** Plain colours. */
const pictures = [
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGMw6tsJAAJvAXpzhN8cAAAAAElFTkSuQmCC',
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGPQqvcHAAHPAPn0X7/XAAAAAElFTkSuQmCC',
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGPYJK8LAAKFAP/oFe9BAAAAAElFTkSuQmCC',
].map((content) => `data:image/png;base64,${content}`)

export const reporterStories: StoryGroup = {
  kind: 'Feedback reporter',
  Frame: ScrollFrame,
  stories: [
    inPalette('texts', Texts),
    inPalette('controls', Controls),
    inPalette('buttons', Buttons),
    inPalette('messages', Messages),
    inPalette('sections', Sections),
    inPalette('one picture', ({ScreenshotPreview}) => <ScreenshotPreview uri={pictures[0]} />),
    inPalette('several pictures', ({ScreenshotPreview}) => <ScreenshotPreview uri={pictures} />),
  ],
}
