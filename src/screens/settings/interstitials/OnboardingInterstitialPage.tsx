/*
 * Draws a single introduction page: the art on top, then a title and paragraph that scroll if they
 * don't fit. The owner says whether the page is the one in view, and that starts or resets its
 * animation.
 */
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {FadingEdge} from '@/components/FadingEdge'
import {lottieAnimations, type AnimationName} from '@/design-system/assets/lottieAnimations'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {noOutline} from '@/design-system/style/noOutline'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {LottiePlayer} from '@/platform/lottie'
import type {InterstitialPage} from './useOnboardingInterstitialContent'

interface Props {
  content: InterstitialPage
  /**
   * Matters only to content with an animation; a ready component is drawn the same either way.
   */
  isCurrentlyShown: boolean
}

/** Plays while its page is shown, each time from its first frame. */
const Animation = ({name, isPlaying}: {name: AnimationName; isPlaying: boolean}) => {
  const width = useScreenWidth() - 60
  // A changed key makes React discard the player and mount a new one, so autoPlay is read afresh
  // whenever the page comes into view or leaves it.
  return (
    <LottiePlayer
      key={String(isPlaying)}
      source={lottieAnimations[name]}
      autoPlay={isPlaying}
      style={{width, height: '100%', zIndex: 1}}
    />
  )
}

/** A large drawing or animation over a title and a paragraph, which keep their half in a turned browser. */
export const OnboardingInterstitialPage = ({content, isCurrentlyShown}: Props) => {
  // Taken off the art's height, which is two fifths of the screen less this inset: 812 / 2.5 - 44
  // = 280.8. At most half of the page goes to the art, whatever the screen's height.
  const {top} = useSafeAreaInsets()
  return (
    <Box width="100%" flex={1}>
      <Box
        height={metrics.screenHeight / 2.5 - top}
        maxHeight="50%"
        px={20}
        alignItems="center"
        justifyContent="center"
        backgroundColor="white"
        aria-hidden
      >
        {'component' in content ? (
          content.component
        ) : (
          <Animation name={content.animation} isPlaying={isCurrentlyShown} />
        )}
      </Box>
      <ScrollView style={noOutline} contentContainerStyle={{paddingVertical: 25, paddingHorizontal: 20}}>
        <Text
          accessibilityRole="header"
          fontFamily="black"
          fontSize={24}
          lineHeight={26}
          textTransform="uppercase"
        >
          {content.title}
        </Text>
        <Text fontFamily="regular" fontSize={16} lineHeight={24} my={20}>
          {content.paragraph}
        </Text>
      </ScrollView>
      <FadingEdge />
    </Box>
  )
}
