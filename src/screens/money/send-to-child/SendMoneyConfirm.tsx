/*
 * Shows the parent who gets how much and sends the money once Confirm is pressed. Amount and child
 * id come from the route, and useTransfer does the sending and shows the refusals. After a success
 * the navigation is reset to SendMoneyAfterConfirm, and only then are transactions read anew.
 */
import Decimal from 'decimal.js'
import {ProfilesWithArrow} from '@/components/family/ProfilesWithArrow'
import {PageCard} from '@/components/PageCard'
import {formatAmountToCurrency} from '@/core/format/money'
import {nickNameOrFirstName} from '@/core/format/names'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {goBack, reset} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {currentUserState, getChildById} from '@/store/members/selectors'
import {getTransactionsByMemberId} from '@/store/transactions/actions'
import {getErrorProps} from '../refusals/toChild'
import {useTransfer} from '../useTransfer'

export const SendMoneyConfirm = () => {
  const {amount, childMemberId} = useScreenParams('SendMoneyConfirm')
  const parentData = useAppSelector(currentUserState)
  const childData = useAppSelector((state) => getChildById(state, childMemberId))
  const dispatch = useAppDispatch()
  // The amount arrives as a number and is sent as text. Without an argument, toFixed of Decimal
  // rounds nothing and writes no exponent: 12.5 becomes "12.5". The button props that come back
  // are spread before onPress below, so the screen's own handler wins.
  const {send, button} = useTransfer({
    amount: new Decimal(amount).toFixed(),
    // Runs first when the request is done; useTransfer refreshes the parent's own transactions
    // after it. The child's list is read again only if the store already holds one.
    onSent: () => {
      // Nothing stays below: going back from there must not reach the button that sends the money again.
      reset({name: 'SendMoneyAfterConfirm', params: {amount, childMemberId}})
      // What the child has spent may be open already, and shall list what came in.
      if (childData?.transactions) void dispatch(getTransactionsByMemberId(childMemberId))
    },
    refusal: getErrorProps,
    onBack: goBack,
  })
  if (!parentData || !childData) return null
  const title = `I want to send ${formatAmountToCurrency(amount)}`

  return (
    <KeyboardAwareScroll>
      <PageCard>
        <ProfilesWithArrow parentData={parentData} childData={childData} />
        <Text
          variant="h2"
          textAlign="center"
          mb={30}
          accessibilityRole="header"
          accessibilityLabel={`${title} to ${nickNameOrFirstName(childData)}`}
        >
          {title}
        </Text>
        <ZuntoButton label="Confirm" {...button} onPress={() => send(childMemberId)} />
      </PageCard>
    </KeyboardAwareScroll>
  )
}
