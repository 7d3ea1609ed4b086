/*
 * Lets the parent pick which child gets money, among the children that the selector returns, and
 * opens SendMoney with the chosen id. The choice lives in this screen's own state until then.
 */
import {useState} from 'react'
import {ScrollView} from 'react-native'
import {ChildSelector} from '@/components/family/ChildSelector'
import {PageCard} from '@/components/PageCard'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {useAppSelector} from '@/store/hooks'
import {sortedChildrenWithActiveCard} from '@/store/members/selectors'

export const SendMoneyChildSelector = () => {
  const children = useAppSelector(sortedChildrenWithActiveCard)
  // The empty string stands for no choice yet. Next is enabled by looking the id up in the current
  // list, so it is disabled again if the chosen child drops out of that list.
  const [childMemberId, choose] = useState('')

  return (
    <ScrollView>
      <PageCard>
        <Text variant="h2" textAlign="center" mb={10} accessibilityRole="header">
          Send to
        </Text>
        <ChildSelector value={childMemberId} onChange={choose}>
          {children}
        </ChildSelector>
        <ZuntoButton
          mt={20}
          label="Next"
          disabled={!children.some((child) => child?.memberId === childMemberId)}
          onPress={() => navigate('SendMoney', {childMemberId})}
        />
      </PageCard>
    </ScrollView>
  )
}
