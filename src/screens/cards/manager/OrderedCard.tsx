/*
 * Tells where a card was mailed to and offers to activate it. The address comes from the caller
 * and the name from the store; the two meet in MailingAddressBlock, which is left out when there
 * is no address.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {RichText} from '@/core/texts/RichText'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/navigation/navigation'
import type {Address} from '@/store/addresses/types'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import {MailingAddressBlock} from '../MailingAddressBlock'

/** Where a card is on its way to, and what to do once it has come. */
export const OrderedCard = ({cardId, address}: {cardId: string; address?: Address}) => {
  const {t} = useTranslation('physicalCard')
  // The fallback keeps destructuring from throwing when there is no current user. The name is that
  // of the user, not of the card holder, and it overrides one in the address.
  const {firstName, lastName} = useAppSelector(currentUserState) ?? {}
  // The activation screen gets nothing but the card's id.
  const activate = () => navigate('ActivateCardStackNavigator', {screen: 'ActivateCard', params: {cardId}})
  return (
    <Box mt={20} gap={20}>
      <Text variant="body1-book">{`${t('manageCardScreen.mailedTo')}:`}</Text>
      {address ? <MailingAddressBlock mailingAddress={{...address, firstName, lastName}} /> : null}
      <Text variant="body1-book">
        <RichText
          i18nKey="physicalCard:manageCardScreen.delivery"
          components={{bold: <Text variant="body1-bold" />}}
        />
      </Text>
      <ZuntoButton label={t('manageCardScreen.activateCta')} onPress={activate} />
    </Box>
  )
}
