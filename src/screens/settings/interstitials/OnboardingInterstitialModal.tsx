/*
 * Shows one or more introduction pages over the whole screen, with a single button below them. On
 * mounting, the lower layer slides up and then the page and button fade in; closing runs this
 * backwards, fades the cover as well, and calls onClose only once that has finished. With several
 * pages the swiper reports the current one through setPageNumber, which decides both the button's
 * role and which animation plays.
 */
import {ScrollView, Animated, Easing, StyleSheet} from 'react-native'
import {useSafeAreaInsets, SafeAreaView} from 'react-native-safe-area-context'
import {useEffect, useRef, useState} from 'react'
import {FadingEdge} from '@/components/FadingEdge'
import {ZuntoSwiper, type ZuntoSwiperRef} from '@/components/swiper/ZuntoSwiper'
import {lottieAnimations, type AnimationName} from '@/design-system/assets/lottieAnimations'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {noOutline} from '@/design-system/style/noOutline'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {animate} from '@/platform/interactions'
import {LottiePlayer} from '@/platform/lottie'
import {useNativeDriver} from '@/platform/nativeDriver'
import {StatusBar} from '@/platform/statusBar'
import type {InterstitialPage} from './useOnboardingInterstitialContent'

interface OnboardingInterstitialPageProps {
  /**
   * Carries either a ready component or the name of an animation; the page tells them apart by the
   * presence of `component`.
   */
  content: InterstitialPage
  isCurrentlyShown: boolean
}

/** Plays while its page is shown, each time from its first frame. */
const Animation = ({name, isPlaying}: {name: AnimationName; isPlaying: boolean}) => {
  const width = useScreenWidth() - 60
  // The key switches between "true" and "false" with isPlaying, so React mounts a new player at
  // each change instead of resuming the old one.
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
const OnboardingInterstitialPage = ({content, isCurrentlyShown}: OnboardingInterstitialPageProps) => {
  // The safe area already moves the page down by this inset, so the drawing gives up the same
  // amount: on a screen 812 high with an inset of 44 it gets 812 / 2.5 - 44 = 280.8. The maxHeight
  // beside it takes over when the page itself is short.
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

/**
 * Only describes a movement of 300 ms; nothing runs until the result is handed to animate.
 */
const move = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: 300,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver,
  })

/**
 * Serves as the lower layer's height and as its starting offset, so the layer begins exactly its
 * own height below its place: 406 on a screen 812 high. Read once, when the module loads.
 */
const below = metrics.screenHeight / 2

interface Props {
  pages: readonly InterstitialPage[]
  onClose: () => void
}

/** A full-screen introduction: one page, or several to swipe through. */
export const OnboardingInterstitialModal = ({pages, onClose}: Props) => {
  const width = useScreenWidth()
  // The state initialisers create each animated value once and keep the same object across
  // renders; a new one would lose the running animation. At first the layer is down, the page is
  // transparent and the cover is opaque.
  const [slide] = useState(() => new Animated.Value(below))
  const [opacity] = useState(() => new Animated.Value(0))
  const [cover] = useState(() => new Animated.Value(1))
  const [pageNumber, setPageNumber] = useState(0)
  const swiper = useRef<ZuntoSwiperRef>(null)
  // Page numbers start at 0, so of three pages number 2 is the last, and a single page is the last
  // at once. The list must not be empty: 0 never equals -1, and the button would never close the
  // introduction.
  const isLast = pageNumber === pages.length - 1

  // The values never change identity, so this runs once on mounting: 300 ms of sliding, then 300
  // ms of fading in.
  useEffect(() => {
    animate(Animated.sequence([move(slide, 0), move(opacity, 1)]))
  }, [slide, opacity])

  /** First the introduction fades, then what lay behind it: the screen comes into view, and doesn't jump there. */
  const close = () =>
    animate(
      Animated.sequence([move(opacity, 0), Animated.parallel([move(slide, below), move(cover, 0)])]),
      onClose,
    )

  // The cover's opacity applies to everything inside it, which is why closing fades the page first
  // and the cover after it.
  return (
    <Animated.View style={[styles.cover, {width, opacity: cover}]}>
      <StatusBar isHidden />
      <SafeAreaView style={styles.fill}>
        <Animated.View style={[styles.bottomHalf, {transform: [{translateY: slide}]}]} />
        <Animated.View style={[styles.fill, {opacity}]}>
          {pages.length === 1 ? (
            <OnboardingInterstitialPage content={pages[0]} isCurrentlyShown />
          ) : (
            <ZuntoSwiper
              ref={swiper}
              componentData={pages}
              setPageNumber={setPageNumber}
              flatListStyles={noOutline}
              renderSwipePage={(page) => (
                <OnboardingInterstitialPage
                  content={page.item}
                  isCurrentlyShown={page.index === page.pageNumber}
                />
              )}
            />
          )}
        </Animated.View>
        <Animated.View style={[styles.button, {opacity}]}>
          <ZuntoButton
            label={isLast ? 'Got it' : 'Next'}
            onPress={isLast ? close : () => swiper.current?.goToNext()}
          />
        </Animated.View>
      </SafeAreaView>
    </Animated.View>
  )
}

/**
 * The lower layer is taken out of the layout, so it doesn't push the page or the button.
 */
const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignSelf: 'center',
    backgroundColor: 'white',
  },
  fill: {flex: 1},
  bottomHalf: {position: 'absolute', left: 0, right: 0, bottom: 0, height: below},
  button: {marginBottom: 30, paddingHorizontal: 20},
})
