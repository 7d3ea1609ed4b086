/*
 * Tells the child that the money went to the parent. The amount comes from formData, the name from
 * the store, and the button resets to the tabs. Sum brings its own spaces, because JSX drops the
 * line breaks around it.
 */
import {PageCard} from '@/components/PageCard'
import {Bold} from '@/design-system/theme/typography'
import {resetToTabs} from '@/navigation/navigation'
import {useAppSelector} from '@/store/hooks'
import {getParentNicknameOrFirstName} from '@/store/members/selectors'
import {ContinueButton, FlagIcon, MoneyPageTitle} from '../pageParts'
import {Body, Sum} from '../texts'
import type {ToParentStep} from './steps'

export const SendMoneyToParentSuccessCard = ({formData: {amount}}: ToParentStep) => {
  const parentName = useAppSelector(getParentNicknameOrFirstName)
  return (
    <PageCard>
      <FlagIcon />
      <MoneyPageTitle>Money Sent</MoneyPageTitle>
      <Body>
        You've sent
        <Sum of={amount} />
        to<Bold> {parentName}.</Bold>
      </Body>
      <ContinueButton label="Back to Home" onPress={resetToTabs} />
    </PageCard>
  )
}
