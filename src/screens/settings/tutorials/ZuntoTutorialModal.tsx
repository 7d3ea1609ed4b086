import {useRef, useState} from 'react'
import type {Animated} from 'react-native'
import {ZuntoSwiper, type ZuntoSwiperRef} from '@/components/swiper/ZuntoSwiper'
import {ZuntoCard} from '@/components/ZuntoCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {RichText} from '@/core/texts/RichText'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {metrics} from '@/design-system/theme/metrics'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {LottiePlayer} from '@/platform/lottie'
import {bodyKey, PAGES, type PageArt, type TutorialPage} from './tutorials'
import {useCycle} from './useCycle'

/** As wide as the modal slot. */
export const ZUNTO_TUTORIAL_CARD_WIDTH = metrics.screenWidth - 40

const CYCLE = 5000

const Art = ({art, progress}: {art: PageArt; progress: Animated.Value}) => (
  <Box width={200} height={200} alignItems="center" justifyContent="center">
    {'drawing' in art ? (
      <Svg source={art.drawing} width={200} height={200} />
    ) : (
      <LottiePlayer
        source={lottieAnimations[art.animation]}
        progress={progress}
        style={{width: 200, height: 200}}
      />
    )}
  </Box>
)

const Page = ({page, progress}: {page: TutorialPage; progress: Animated.Value}) => {
  const {t} = useTranslation('tutorialCards')
  const paragraph = <Text variant="body1-book" textAlign="center" mb={20} />
  return (
    <Box width={ZUNTO_TUTORIAL_CARD_WIDTH} px={30} pt={30} alignItems="center">
      <Art art={PAGES[page]} progress={progress} />
      <Text variant="h1" accessibilityRole="header" textAlign="center" my={20}>
        {t(`${page}.title`)}
      </Text>
      <RichText
        t={t}
        i18nKey={bodyKey(page)}
        components={{
          body: paragraph,
          italic: <Text variant="body1-book" textAlign="center" fontStyle="italic" mb={20} />,
        }}
      />
    </Box>
  )
}

/** A tutorial, page by page. It can be left at any point. */
export const ZuntoTutorialModal = ({pages}: {pages: readonly TutorialPage[]}) => {
  const {closeModal} = useModalSlot()
  const swiper = useRef<ZuntoSwiperRef>(null)
  const [pageNumber, setPageNumber] = useState(0)
  const progress = useCycle(CYCLE, pageNumber)
  const isLast = pageNumber === pages.length - 1

  return (
    <ZuntoCard width={ZUNTO_TUTORIAL_CARD_WIDTH} alignItems="center" overflow="hidden">
      <ZuntoSwiper
        ref={swiper}
        componentData={pages}
        containerWidth={ZUNTO_TUTORIAL_CARD_WIDTH}
        showProgressBar={pages.length > 1}
        setPageNumber={setPageNumber}
        renderSwipePage={({item}) => <Page page={item} progress={progress} />}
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
