/*
 * Tells the parent that a money request has been cancelled, and offers a new request or the way
 * home. The success screen hands over the request and its recipient as route params when it
 * replaces itself with this page. Only the contact line is read from the store.
 */
import {StyleSheet} from 'react-native'
import {formatAmountToCurrency} from '@/core/format/money'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Bold} from '@/design-system/theme/typography'
import {navigate, resetToTabs} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useAppSelector} from '@/store/hooks'
import {selectInteractRecipientContactInfo} from '@/store/interac/selectors'

export const AddFundsInteracCancelScreen = () => {
  // The amount comes from the params, so this page needs no lookup of a request that has just been
  // deleted. Either param can be undefined, because the success screen passes on whatever its own
  // lookups gave, hence the optional chaining below.
  const {interacLoadRequest, interacRecipient} = useScreenParams('AddFundsInteracCancel')
  const contact = useAppSelector((state) =>
    selectInteractRecipientContactInfo(state, interacRecipient?.recipientId),
  )

  return (
    <KeyboardAwareScroll contentContainerStyle={styles.content}>
      <Card alignItems="center">
        <Image source="moneyCancel" width={100} height={100} />
        <Text variant="h2" accessibilityRole="header" textAlign="center" mt={30} mb={20}>
          Request Cancelled
        </Text>
        <Text variant="body1-book" textAlign="center" mb={30}>
          Your money request for <Bold>{formatAmountToCurrency(interacLoadRequest?.requestAmount)}</Bold> to{' '}
          <Bold>{contact}</Bold> has been <Bold>cancelled</Bold>.
        </Text>
        <ZuntoButton label="Send New Request" onPress={() => navigate('AddFundsInterac')} />
        <ZuntoButton mt={10} theme="secondary" label="Back to Home" onPress={resetToTabs} />
      </Card>
    </KeyboardAwareScroll>
  )
}

const styles = StyleSheet.create({content: {padding: 20}})
