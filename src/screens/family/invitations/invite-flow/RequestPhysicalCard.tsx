/*
 * Lets the parent decide on a physical card with one checkbox. The choice lives in local state
 * until Next is pressed, and only then is it written to the flow's data.
 */
import {useState} from 'react'
import {ZuntoCheckbox} from '@/components/fields/ZuntoCheckbox'
import {PageCard} from '@/components/PageCard'
import {nickNameOrFirstName} from '@/core/format/names'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {formatInviteChildData, type InviteStepProps} from './inviteChildFormData'

/** Offers the child a card of plastic besides the digital one. */
export const RequestPhysicalCard = ({formData, addToFormData, goToNextPage}: InviteStepProps) => {
  const {t} = useTranslation(['inviteAChild', 'common'])
  // Ticked to begin with, so pressing Next straight away requests the card. The start value is not
  // taken from formData, so a fresh mount is ticked again.
  const [physicalCardRequested, setRequested] = useState(true)
  // The name helper is given the request's shape, with nickName and firstName, hence the
  // conversion. That also formats the date of birth, so this page has to come after the one that
  // asks for it.
  const childName = nickNameOrFirstName(formatInviteChildData(formData))

  const goOn = () => {
    addToFormData({physicalCardRequested})
    goToNextPage()
  }

  return (
    <PageCard alignItems="center">
      <Text variant="h2" textAlign="center" accessibilityRole="header" mb={20}>
        {t('requestPhysicalCard.title', {childName})}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={10}>
        {t('requestPhysicalCard.message')}
      </Text>
      <ZuntoCheckbox
        isChecked={physicalCardRequested}
        onChangeCheck={setRequested}
        label={t('requestPhysicalCard.checkBox', {childName})}
        accessibilityLabel={t('requestPhysicalCard.checkBoxAccessibilityLabel', {childName})}
      />
      <ZuntoButton mt={10} label={t('common:next')} onPress={goOn} />
    </PageCard>
  )
}
