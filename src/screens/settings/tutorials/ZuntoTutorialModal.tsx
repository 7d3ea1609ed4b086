import {Animated, ScrollView, Easing} from 'react-native'
import {Children, useEffect, useState, useRef} from 'react'
import {Trans} from 'react-i18next'
import {FadingEdge} from '@/components/FadingEdge'
import {ZuntoSwiper, type ZuntoSwiperRef} from '@/components/swiper/ZuntoSwiper'
import {ZuntoCard} from '@/components/ZuntoCard'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text, type TextProps} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {LottiePlayer} from '@/platform/lottie'
import type {PageArt} from './tutorials'
import type {TutorialPage, TutorialHeading} from './useTutorialsData'

/** On a short screen the words need the room. */
const SIZE = metrics.isSmallIPhone ? 110 : 200
const size = {width: SIZE, height: SIZE}

interface TutorialArtProps {
  page: PageArt
  /** The frame of an animation. */
  progress: number | Animated.Value
}

const TutorialArt = ({page, progress}: TutorialArtProps) =>
  'image' in page ? (
    <Svg source={page.image} {...size} />
  ) : (
    <LottiePlayer source={lottieAnimations[page.animation]} progress={progress} style={size} />
  )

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
const TutorialPageView = ({page, progress}: TutorialPageViewProps) => (
  <>
    <ScrollView alwaysBounceVertical={false}>
      <Box px={metrics.isSmallIPhone ? 20 : 30} pt={30} alignItems="center">
        <TutorialArt page={page} progress={progress} />
        <Text variant="h1" accessibilityRole="header" textAlign="center" my={20}>
          {page.title}
        </Text>
        <Trans
          defaults={page.body}
          components={{body: <Paragraph />, italic: <Paragraph fontStyle="italic" />}}
        />
      </Box>
    </ScrollView>
    <FadingEdge />
  </>
)

/** A value that runs from 0 to 1 again and again, and starts anew whenever `restartOn` changes. */
const useCycle = (duration: number, restartOn: unknown) => {
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    progress.setValue(0)
    const cycle = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      }),
    )
    cycle.start()
    return () => cycle.stop()
  }, [duration, restartOn, progress])
  return progress
}

const CYCLE = 5000

/** A tutorial, page by page. It can be left at any point. */
export const ZuntoTutorialModal = ({pages}: {pages: readonly TutorialPage[]}) => {
  const {closeModal} = useModalSlot()
  // As wide as the modal slot.
  const width = useScreenWidth() - 40
  const swiper = useRef<ZuntoSwiperRef>(null)
  const [pageNumber, setPageNumber] = useState(0)
  const progress = useCycle(CYCLE, pageNumber)
  const isLast = pageNumber === pages.length - 1

  return (
    <ZuntoCard width={width} flexShrink={1} alignItems="center" overflow="hidden">
      <ZuntoSwiper
        ref={swiper}
        componentData={pages}
        deferPages={false}
        containerWidth={width}
        showProgressBar={pages.length > 1}
        setPageNumber={setPageNumber}
        renderSwipePage={({item, index}) => (
          // The other pages wait on their first frame.
          <TutorialPageView page={item} progress={index === pageNumber ? progress : 0} />
        )}
      />
      <Box width={167} mb={30}>
        <ZuntoButton
          label={isLast ? 'Got it' : 'Continue'}
          onPress={() =>
            isLast ? closeModal({overridInteractionManager: true}) : swiper.current?.goToNext()
          }
        />
      </Box>
    </ZuntoCard>
  )
}

export const useOpenTutorial = () => {
  const {openModal} = useModalSlot()
  return ({pages}: TutorialHeading) =>
    openModal({name: 'Zunto tutorial', component: <ZuntoTutorialModal pages={pages} />})
}
