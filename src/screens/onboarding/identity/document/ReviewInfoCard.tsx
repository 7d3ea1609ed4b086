/*
 * Shows the name and date of birth read from the document. The address isn't shown, but is
 * converted and stored on the way out, where the address step takes it as its starting value.
 */
import {formatDate} from '@/core/format/dates'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useAppSelector} from '@/store/hooks'
import {selectUsersLatestIDVData} from '@/store/members/selectors'
import {QuestionCard} from '../questions/QuestionCard'
import {capitalizeFirstLettersInSentence, formatAddressForAddressInput} from './extractedData'
import type {DocumentStepProps} from './types'

const Row = ({label, value}: {label: string; value: string}) => (
  <Box>
    <Text variant="body1">{label}</Text>
    <Text variant="body1-bold">{value}</Text>
  </Box>
)

/** What was read from the document; whoever comes back later finds it in the member's record. */
export const ReviewInfoCard = ({formData, addToFormData, goToNextPage}: DocumentStepProps) => {
  const {t} = useTranslation('common')
  const record = useAppSelector(selectUsersLatestIDVData)
  // The stored record goes first, then what this session left in the form data. The empty object
  // keeps the destructuring from throwing when there is neither; the date is blank then.
  const {name, dateOfBirth, address} = record?.data?.extractedData ?? formData.extractedData ?? {}
  const goOn = () => {
    // Stored before the page changes, so that the next steps find the converted address.
    addToFormData({address: formatAddressForAddressInput(address)})
    goToNextPage()
  }
  return (
    <QuestionCard
      image="idVerified"
      title="Review Your Information"
      description="Please review the information below is correct."
    >
      <Row label="Legal Name" value={capitalizeFirstLettersInSentence(name?.fullName)} />
      <Row label="Date of Birth" value={dateOfBirth ? formatDate(dateOfBirth) : ''} />
      <ZuntoButton label={t('next')} onPress={goOn} />
    </QuestionCard>
  )
}
