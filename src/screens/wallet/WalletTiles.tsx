/*
 * Draws two tiles side by side, one that opens the flow for adding funds and one for sending money
 * to a child. Sending needs a balance above zero and at least one child from the selector;
 * otherwise its tile is disabled and shows another picture.
 */
import {CardOption} from '@/components/cards/CardOption'
import {Box} from '@/design-system/components/Box'
import {navigate} from '@/navigation/navigation'
import {getBalance} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {sortedChildrenWithActiveCard} from '@/store/members/selectors'

/** Money in, and money out to a child. */
export const WalletTiles = () => {
  const hasMoney = useAppSelector((state) => getBalance(state) > 0)
  const children = useAppSelector(sortedChildrenWithActiveCard)
  const canSend = hasMoney && children.length > 0

  // With exactly one child the choice is already made, so its id goes straight to the sending
  // screen. With two, this is undefined and the child selector opens first.
  const onlyChild = children.length === 1 ? children[0] : undefined
  const sendMoney = () =>
    navigate(
      'SendMoneyStack',
      onlyChild
        ? {screen: 'SendMoney', params: {childMemberId: onlyChild.memberId}}
        : {screen: 'SendMoneyChildSelector'},
    )

  return (
    <Box flexDirection="row">
      <CardOption svg="AddFunds" title="Add Funds" onPress={() => navigate('AddFundsStack')} />
      <CardOption
        svg={canSend ? 'SendMoney' : 'SendMoneyDisabled'}
        title="Send Money"
        disabled={!canSend}
        onPress={sendMoney}
      />
    </Box>
  )
}
