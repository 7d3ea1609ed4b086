/*
 * Lists the accounts found at sign-in and lets the parent pick one to take the money from. The
 * choice is kept here as an index and only enters the form data when the button is pressed. The
 * same held-back rule decides which rows are disabled and which message stands under the list, so
 * the two can't disagree.
 */
import {Fragment, useState} from 'react'
import {ZuntoRadioButton} from '@/components/fields/ZuntoRadioButton'
import type {StepProps} from '@/components/form-flow/StepFlow'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {PageCard} from '@/components/PageCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useFundingLimits} from '@/store/appConfig/useFundingLimits'
import {
  areChequingAccountsHeldBack,
  getAccountDisplayName,
  getAccountSelectionInfoMessage,
  isChequingAccount,
} from './accounts'
import type {BankFunding} from './BankFunding'
import {VQLAccountItem} from './VQLAccountItem'

export const VQLAccountSelectionCard = ({
  formData: {vqlAccounts},
  addToFormData,
  goToNextPage,
}: StepProps<BankFunding>) => {
  const {t} = useTranslation(['vqlAddFunds', 'common'])
  // While this is undefined the button stays disabled, and chequing accounts are held back if
  // there is an eligible credit account.
  const limits = useFundingLimits()
  // Minus one means that nothing is chosen yet.
  const [selectedIndex, setSelectedIndex] = useState(-1)
  // Undefined while the index is -1; the button's check for a negative index keeps choose from
  // storing that.
  const selectedVQLAccount = vqlAccounts[selectedIndex]
  const isHeldBack = areChequingAccountsHeldBack(vqlAccounts, limits)

  // The account must be stored before moving on, because the amount page builds its validation
  // from it.
  const choose = () => {
    addToFormData({selectedVQLAccount})
    goToNextPage()
  }

  return (
    <PageCard>
      <Text variant="body0-bold" accessibilityRole="header" textAlign="center" mb={20}>
        {t('accountSelection.title')}
      </Text>
      <Divider />
      {vqlAccounts.map((account, index) => {
        // With a chequing account and an eligible credit card in the list and the chequing setting
        // off, the chequing row is disabled and the card stays open to choice.
        const disabled = isHeldBack && isChequingAccount(account)
        return (
          <Fragment key={index}>
            <Box minHeight={70} justifyContent="center">
              <ZuntoRadioButton
                index={index}
                isSelected={index === selectedIndex}
                selectedIndex={selectedIndex}
                handleSelection={setSelectedIndex}
                disabled={disabled}
                accessibilityLabel={`${getAccountDisplayName(account)} ${account.maskedAccountId}`}
              >
                <VQLAccountItem vqlAccount={account} disabled={disabled} />
              </ZuntoRadioButton>
            </Box>
            <Divider />
          </Fragment>
        )
      })}
      <InformationMessage>{getAccountSelectionInfoMessage(vqlAccounts, limits)}</InformationMessage>
      <ZuntoButton
        mt={30}
        label={t('common:next')}
        disabled={selectedIndex < 0 || !limits}
        onPress={choose}
      />
    </PageCard>
  )
}
