/*
 * Shows the tutorial as pages to swipe, with one button beneath them that works from whichever
 * page is in view. The swiper reports the current page, and its number picks the colour handed to
 * the clock band. Each page scrolls by itself and fades out at its lower edge, in the colour of
 * the screen behind it.
 */
import {useIsFocused} from '@react-navigation/native'
import {useState} from 'react'
import {ScrollView} from 'react-native'
import {Trans} from 'react-i18next'
import {FadingEdge} from '@/components/FadingEdge'
import {ZuntoSwiper} from '@/components/swiper/ZuntoSwiper'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useClockBand} from '@/overlays/clockBand'
import {StatusBar} from '@/platform/statusBar'
import {WidePicture} from './WidePicture'

/** The pages that tell a newcomer what Zunto is for. */
const usePreOnboardingTutorials = () => {
  const {t} = useTranslation('preOnboarding')
  // The image name is both the picture's source and the page's key, so it must be unique. The
  // const assertion keeps image and sky as literal names instead of plain strings.
  const preOnboardingTutorials = [
    {
      image: 'WelcomeCarousel',
      sky: 'zuntoBlue',
      title: t('welcomeToZuntoTab.title'),
      paragraph: t('welcomeToZuntoTab.paragraph'),
    },
    {
      image: 'TeachYourKidsCarousel',
      sky: 'zuntoYellow',
      title: t('teachYourKidsTab.title'),
      paragraph: t('teachYourKidsTab.paragraph'),
    },
    {
      image: 'ParentControlsCarousel',
      sky: 'zuntoHotPink',
      title: t('parentalControlTab.title'),
      paragraph: t('parentalControlTab.paragraph'),
    },
  ] as const
  return {preOnboardingTutorials}
}

/**
 * Width to height, about 1.02. On a screen 400 wide and 800 high the full width would need a
 * height of 390, but the share of 0.45 allows 360, so the picture gets 360.
 */
const PICTURE_RATIO = 250 / 244

interface Props {
  /**
   * What finishing means is up to the screen: one only marks the user as onboarded, another also
   * opens the sign-up.
   */
  swiperButtonOnPress: () => void
  /** What the screen stands on; a text that goes on below fades into it. */
  backgroundColor?: 'white' | 'lightGrey'
}

export const PreOnboardingSwiper = ({swiperButtonOnPress, backgroundColor = 'white'}: Props) => {
  const {preOnboardingTutorials} = usePreOnboardingTutorials()
  // Used as an index into the tutorials, so it must stay between 0 and 2.
  const [pageNumber, setPageNumber] = useState(0)
  // The status bar is hidden only in focus, so a screen left mounted beneath another doesn't go on
  // asking for it.
  const isFocused = useIsFocused()
  useClockBand(preOnboardingTutorials[pageNumber].sky)
  // The paragraphs arrive translated; Trans is there to turn their bold tags into bold text.
  return (
    <Box flex={1}>
      {isFocused && <StatusBar isHidden />}
      <ZuntoSwiper
        componentData={preOnboardingTutorials}
        setPageNumber={setPageNumber}
        keyExtractor={({image}) => image}
        renderSwipePage={({item}) => (
          <>
            <ScrollView showsVerticalScrollIndicator={false}>
              <WidePicture source={item.image} ratio={PICTURE_RATIO} share={0.45} />
              <Box px={20} pb={20}>
                <Text
                  accessibilityRole="header"
                  fontFamily="black"
                  fontSize={24}
                  lineHeight={28}
                  mb={20}
                  textTransform="uppercase"
                >
                  {item.title}
                </Text>
                <Text variant="body1-book">
                  <Trans defaults={item.paragraph} components={{bold: <Text variant="body1-bold" />}} />
                </Text>
              </Box>
            </ScrollView>
            <FadingEdge color={backgroundColor} />
          </>
        )}
      />
      <Box px={20} pb={30}>
        <ZuntoButton label="Get Started" onPress={swiperButtonOnPress} />
      </Box>
    </Box>
  )
}
