/*
 * Tells the parent that the money has gone, with the amount and the child's name. SendMoneyConfirm
 * resets the navigation to this screen and hands over both parameters, so the amount comes from
 * the route and only the name is looked up in the store.
 */
import {ScrollView} from 'react-native'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {formatAmountToCurrency} from '@/core/format/money'
import {nickNameOrFirstName} from '@/core/format/names'
import {Bold} from '@/design-system/theme/typography'
import {navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useAppSelector} from '@/store/hooks'
import {getChildById} from '@/store/members/selectors'
import {Body} from '../texts'

export const SendMoneyAfterConfirm = () => {
  const {amount, childMemberId} = useScreenParams('SendMoneyAfterConfirm')
  // No early return follows, unlike in SendMoneyConfirm, so nickNameOrFirstName receives whatever
  // the selector finds.
  const child = useAppSelector((state) => getChildById(state, childMemberId))

  return (
    <ScrollView>
      <SuccessPage
        iconSource="flagIcon"
        title="Money Sent"
        paragraph={
          <Body>
            You've sent <Bold>{formatAmountToCurrency(amount)}</Bold> to {nickNameOrFirstName(child)}.
          </Body>
        }
        buttonProps={{label: 'Back to Home', onPress: () => navigate('AppTabNavigator')}}
      />
    </ScrollView>
  )
}
