import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {selectCurrentUsersMailingAddress} from '@/store/addresses/selectors'
import {useAppSelector} from '@/store/hooks'
import {MailingAddressBlock} from './MailingAddressBlock'

/** Where the new card will go: the parent's mailing address as it stands now. */
export const MailingAddressReview = ({title}: {title: string}) => {
  const mailingAddress = useAppSelector(selectCurrentUsersMailingAddress)
  return (
    <Box mb={20} p={20} borderRadius={15} backgroundColor="grey">
      <Text variant="body2-book" mb={5}>
        {title}
      </Text>
      <MailingAddressBlock mailingAddress={mailingAddress} />
    </Box>
  )
}
