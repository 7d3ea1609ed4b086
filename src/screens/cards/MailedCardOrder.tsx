/*
 * Renders the mailing address held in the store, a button that places an order through useOrder,
 * and a button that opens the address editor. The members' load drives what can be pressed: a lost
 * one replaces the whole block with a retry card, and one that is still grey covers the address
 * and blocks ordering. The address itself comes from the selector, not from the load's result, so
 * the block redraws when the stored address changes.
 */
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {RequestButton} from '@/components/RequestButton'
import {useOrder} from '@/components/orders/useOrder'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {navigate} from '@/routing/navigation'
import {useIsHeld} from '@/routing/StayingScreen'
import {selectCurrentUsersMailingAddress, selectUpdateAddressLoading} from '@/store/addresses/selectors'
import {useAppSelector} from '@/store/hooks'
import {getMembers} from '@/store/members/actions'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {placeOf} from '@/store/requests/useLoadOnOpen'
import {cardOrder} from './cardOrder'
import {MailingAddressBlock} from './MailingAddressBlock'

interface MailedCardOrderProps {
  title: string
  label: string
  /**
   * Taken from useOrder itself, so the prop follows that hook's signature.
   */
  order: Parameters<typeof useOrder>[0]
  onDone: () => void
}

/** Shows where the new card will go, and orders it. While that isn't known, nothing can be ordered. */
export const MailedCardOrder = ({title, label, order, onDone}: MailedCardOrderProps) => {
  const {t} = useTranslation('physicalCard')
  const isHeld = useIsHeld()
  const request = useOrder(order, cardOrder)
  const mailingAddress = useAppSelector(selectCurrentUsersMailingAddress)
  const isChanging = useAppSelector(selectUpdateAddressLoading)
  const address = useFreshWhenSeen(['card'], getMembers)
  const place = placeOf(address)
  // An update still under way counts as unknown too: the stored address may be about to change,
  // and an order placed now could go by the old one.
  const isUnknown = isChanging || place === 'grey'

  // Stands below all hook calls, because React needs the same hooks in the same order on each
  // render.
  if (place === 'lost') return <TryAgainCard reload={address.reload} />
  return (
    <>
      <Box mb={20} p={20} borderRadius={15} backgroundColor="grey">
        <Text variant="body2-book" mb={5}>
          {title}
        </Text>
        <SkeletonArea connect={isUnknown}>
          <MailingAddressBlock mailingAddress={mailingAddress} />
        </SkeletonArea>
      </Box>
      <RequestButton
        label={label}
        request={request}
        disabled={isUnknown}
        onPress={() => void request.run()}
        onDone={onDone}
        onRefused={request.explain}
      />
      <Button
        variant="secondary"
        width="100%"
        // The card goes where it was sent.
        disabled={isHeld || request.isLoading}
        onPress={() => navigate('SettingsStack', {screen: 'MailingAddressEdit'})}
      >
        {t('orderPhysicalCardScreen.mailAddressCta')}
      </Button>
    </>
  )
}
