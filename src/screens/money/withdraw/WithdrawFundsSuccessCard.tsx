/*
 * Shows the end of a withdrawal: the amount from the form data, the receiving address from the
 * store, and a button back to the wallet. It sends no request itself.
 */
import {PageCard} from '@/components/PageCard'
import {Text} from '@/design-system/components/Text'
import {Bold} from '@/design-system/theme/typography'
import {navigate} from '@/navigation/navigation'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import {ContinueButton, FlagIcon, MoneyPageTitle} from '../pageParts'
import {Body, Sum} from '../texts'
import type {WithdrawStep} from './steps'

export const WithdrawFundsSuccessCard = ({formData: {withdrawalAmount}}: WithdrawStep) => {
  // The form data holds no address, so it is read from the signed-in user. Without one it is
  // undefined, which React renders as nothing.
  const email = useAppSelector((state) => currentUserState(state)?.email)
  return (
    <PageCard>
      <FlagIcon />
      <MoneyPageTitle>Money Sent</MoneyPageTitle>
      <Body>
        You've sent
        <Sum of={withdrawalAmount} />
        to<Bold> {email}.</Bold>
      </Body>
      <Text variant="book" textAlign="center" mt={10}>
        It may take a few minutes for your email confirmation to arrive.
      </Text>
      <ContinueButton label="Back to Wallet" onPress={() => navigate('ParentWalletStack')} />
    </PageCard>
  )
}
