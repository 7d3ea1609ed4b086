/*
 * Shows an animated card with a title, some paragraphs and a button that opens the order flow for
 * the child in the route. The paragraphs come from one translation key as a list, and each text is
 * its own React key, so no two of them may be alike.
 */
import {ZuntoCard} from '@/components/ZuntoCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Button} from '@/design-system/components/Button'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {PrintCardAnimation} from '../PrintCardAnimation'

/** Offers the first physical card. */
export const OrderPhysicalCardPromo = () => {
  // Read from the ManageCards route, so this can't be placed on a screen with other params.
  const {childMemberId} = useScreenParams('ManageCards')
  const {t} = useTranslation('physicalCard')
  // Enters the nested navigator at its OrderPhysicalCard screen and passes the child on.
  const order = () =>
    navigate('OrderPhysicalCardNavigator', {screen: 'OrderPhysicalCard', params: {childMemberId}})
  return (
    <ZuntoCard mx={20} mb={20} p={30} alignItems="center">
      <PrintCardAnimation autoPlay loop />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mt={20}>
        {t('orderPhysicalCard.title')}
      </Text>
      {t('orderPhysicalCard.main', {returnObjects: true}).map((paragraph) => (
        <Text key={paragraph} variant="body1-book" textAlign="center" mt={20}>
          {paragraph}
        </Text>
      ))}
      <Button
        variant="secondary"
        borderWidth={0}
        backgroundColor="zuntoYellow"
        mt={30}
        width="100%"
        onPress={order}
      >
        {t('orderPhysicalCard.cta')}
      </Button>
    </ZuntoCard>
  )
}
