import {Children} from 'react'
import {ScrollView, type Animated} from 'react-native'
import {FadingEdge} from '@/components/FadingEdge'
import {RichText} from '@/core/texts/RichText'
import {Box} from '@/design-system/components/Box'
import {Text, type TextProps} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {TutorialArt} from './TutorialArt'
import type {TutorialPage} from './useTutorialsData'

/** Blanks around a text would push a centred line aside. */
const Paragraph = ({children, ...text}: TextProps) => (
  <Text variant="body1-book" textAlign="center" mb={20} {...text}>
    {Children.map(children, (part) => (typeof part === 'string' ? part.trim() : part))}
  </Text>
)

interface TutorialPageViewProps {
  page: TutorialPage
  progress: number | Animated.Value
}

/** Scrolls where the screen is too short for all its words, which then fade at the lower edge. */
export const TutorialPageView = ({page, progress}: TutorialPageViewProps) => (
  <>
    <ScrollView alwaysBounceVertical={false}>
      <Box px={metrics.isSmallIPhone ? 20 : 30} pt={30} alignItems="center">
        <TutorialArt page={page} progress={progress} />
        <Text variant="h1" accessibilityRole="header" textAlign="center" my={20}>
          {page.title}
        </Text>
        <RichText components={{body: <Paragraph />, italic: <Paragraph fontStyle="italic" />}}>
          {page.body}
        </RichText>
      </Box>
    </ScrollView>
    <FadingEdge />
  </>
)
