/*
 * Draws the welcome art from four pictures: logo and cash side by side, the wide lettering
 * beneath, and a bulb at the lower right. The logo and the lettering are read out as images, while
 * the other two are hidden from screen readers.
 */
import {View} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {metrics} from '@/design-system/theme/metrics'

/** On a short phone all of it still stands above the buttons. */
const sizes = metrics.isSmallIPhone
  ? {my: 8, logo: 90, cash: 60, bulb: 88}
  : {my: 40, logo: 150, cash: 100, bulb: 110}

/** The welcome art. */
export const WelcomeScreen = () => {
  // Used for the spoken labels only.
  const {t} = useTranslation('welcome')
  // The row is split 3 to 2: on a width of 375, less 35 of padding, the logo gets 204 and the cash
  // 136. The bulb's negative margin pulls it 50 up over the lettering.
  return (
    <Box>
      <Box flexDirection="row" my={sizes.my} pl={20} pr={15}>
        <View
          style={{flex: 3}}
          accessible
          accessibilityRole="image"
          aria-label={t('accessibilityLabels.Logo')}
        >
          <Svg source="ZuntoLogoVertical" width="100%" height={sizes.logo} />
        </View>
        <View style={{flex: 2, justifyContent: 'flex-end'}} aria-hidden>
          <Svg source="CashBundle" width="100%" height={sizes.cash} />
        </View>
      </Box>
      <View
        style={{marginHorizontal: 20}}
        accessible
        accessibilityRole="image"
        aria-label={t('accessibilityLabels.realLifeMoneymanagement')}
      >
        <Svg source="RealLifeMoneyManagement" width="100%" />
      </View>
      <View style={{alignItems: 'flex-end', marginTop: -50}} aria-hidden>
        <Svg source="LightBulb" width={sizes.bulb} height={sizes.bulb} />
      </View>
    </Box>
  )
}
