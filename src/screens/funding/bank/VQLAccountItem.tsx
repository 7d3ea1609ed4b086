/*
 * Shows one bank account as a row, with the name and masked number on the left and the balance on
 * the right.
 */
import {formatAmountToCurrency} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {VQLAccount} from '@/store/cards/fundingAccounts'
import {getAccountDisplayName} from './accounts'

/** An account at the bank: its name, the end of its number and what it holds. */
export const VQLAccountItem = ({
  vqlAccount,
  disabled = false,
}: {
  /**
   * The balance is written in the account's own currency, and it is acctBalance, not the available
   * funds that the amount is checked against.
   */
  vqlAccount: VQLAccount
  /**
   * Only fades the row; the radio button around it has to be disabled separately.
   */
  disabled?: boolean
}) => (
  <Box
    flex={1}
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    opacity={disabled ? 0.33 : 1}
  >
    <Box flexShrink={1} mr={10}>
      <Text fontFamily="bold" fontSize={14}>
        {getAccountDisplayName(vqlAccount)}
      </Text>
      <Text fontFamily="regular" fontSize={10} mt={2}>
        {vqlAccount.maskedAccountId}
      </Text>
    </Box>
    <Text fontFamily="bold" fontSize={14}>
      {formatAmountToCurrency(vqlAccount.acctBalance, {currencyCode: vqlAccount.acctCur})}
    </Text>
  </Box>
)
