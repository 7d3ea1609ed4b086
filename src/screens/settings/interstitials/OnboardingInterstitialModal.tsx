import {useEffect, useRef, useState} from 'react'
import {Animated, Easing, StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {ZuntoSwiper, type ZuntoSwiperRef} from '@/components/swiper/ZuntoSwiper'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {noOutline} from '@/design-system/style/noOutline'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {setHidden} from '@/overlays/setHidden'
import {animate} from '@/platform/interactions'
import {useNativeDriver} from '@/platform/nativeDriver'
import {OnboardingInterstitialPage} from './OnboardingInterstitialPage'
import type {InterstitialPage} from './useOnboardingInterstitialContent'

interface Props {
  pages: readonly InterstitialPage[]
  onClose: () => void
}

const move = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: 300,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver,
  })

const below = metrics.screenHeight / 2

/** A full-screen introduction: one page, or several to swipe through. */
export const OnboardingInterstitialModal = ({pages, onClose}: Props) => {
  const width = useScreenWidth()
  const [slide] = useState(() => new Animated.Value(below))
  const [opacity] = useState(() => new Animated.Value(0))
  const [cover] = useState(() => new Animated.Value(1))
  const [pageNumber, setPageNumber] = useState(0)
  const swiper = useRef<ZuntoSwiperRef>(null)
  const isLast = pageNumber === pages.length - 1

  useEffect(() => {
    animate(Animated.sequence([move(slide, 0), move(opacity, 1)]))
  }, [slide, opacity])

  // It comes back however the introduction ends: by its button, the back key or another modal.
  useEffect(() => {
    setHidden(true, 'fade')
    return () => setHidden(false, 'fade')
  }, [])

  /** First the introduction fades, then what lay behind it: the screen comes into view, and doesn't jump there. */
  const close = () =>
    animate(
      Animated.sequence([move(opacity, 0), Animated.parallel([move(slide, below), move(cover, 0)])]),
      onClose,
    )

  return (
    <Animated.View style={[styles.cover, {width, opacity: cover}]}>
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
