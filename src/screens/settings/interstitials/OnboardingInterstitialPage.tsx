import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {noOutline} from '@/design-system/style/noOutline'
import {metrics} from '@/design-system/theme/metrics'
import type {InterstitialPage} from './useOnboardingInterstitialContent'

/** A large drawing over a title and a paragraph. */
export const OnboardingInterstitialPage = ({content}: {content: InterstitialPage}) => {
  const {top} = useSafeAreaInsets()
  return (
    <Box width={metrics.screenWidth} flex={1}>
      <Box
        height={metrics.screenHeight / 2.5 - top}
        px={20}
        alignItems="center"
        justifyContent="center"
        backgroundColor="white"
        aria-hidden
      >
        <Svg source={content.drawing} width="100%" height="100%" />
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
    </Box>
  )
}
