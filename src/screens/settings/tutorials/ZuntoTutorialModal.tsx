import {useRef, useState} from 'react'
import {ZuntoSwiper, type ZuntoSwiperRef} from '@/components/swiper/ZuntoSwiper'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {TutorialPageView} from './TutorialPageView'
import {useCycle} from './useCycle'
import type {TutorialPage} from './useTutorialsData'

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
