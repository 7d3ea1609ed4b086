import {useEffect, useEffectEvent} from 'react'
import {ScrollView} from 'react-native'
import {ZuntoCard} from '@/components/ZuntoCard'
import {nickNameOrFirstName, toPossessiveNoun} from '@/core/format/names'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {useScreenParams, useSetHeader} from '@/navigation/screen'
import {useModal} from '@/overlays/route-modal/useModal'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {CardTypeEnum} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {getMembers} from '@/store/members/actions'
import {getMemberById} from '@/store/members/selectors'
import {selectCardsByMemberId} from '@/store/physicalCards/selectors'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {CardControlsContextModal} from './CardControlsContextModal'
import {CardLockMessage} from './CardLockMessage'
import {CardStatus} from './CardStatus'
import {inOrderOfUse} from './inOrderOfUse'
import {OrderedCard} from './OrderedCard'
import {OrderPhysicalCardPromo} from './OrderPhysicalCardPromo'

const MORE = 'More card controls'

/** What a parent can do with the cards of one child. */
export const ManageCards = () => {
  const {childMemberId} = useScreenParams('ManageCards')
  const {t} = useTranslation('physicalCard')
  const setHeader = useSetHeader()
  const hasMenu = useFeatureFlag('PHYSICAL_CARD_SECOND_PHASE_FEATURE')
  const menu = useModal({name: 'Card Controls context menu'})
  const child = useAppSelector((state) => getMemberById(state, childMemberId))
  const cards = useAppSelector((state) => selectCardsByMemberId(state, childMemberId)) ?? []
  const physicalCards = cards.filter(({type}) => type === CardTypeEnum.PHYSICAL)
  const name = toPossessiveNoun(nickNameOrFirstName(child))

  // The child may just have reported a card that would be unlocked here.
  useLoadOnOpen(childMemberId, () => getMembers())

  const nameScreen = useEffectEvent(() => setHeader({headerTitle: t('manageCardScreen.screenTitle', {name})}))
  useEffect(() => nameScreen(), [name])

  const openMenu = () =>
    menu.openModal({
      label: MORE,
      component: <CardControlsContextModal childMemberId={childMemberId} onClose={menu.closeModal} />,
    })

  return (
    <ScrollView>
      <CardLockMessage />
      <ZuntoCard m={20} p={20}>
        <Text variant="h2" accessibilityRole="header" textAlign="center" mx={30}>
          {t('manageCardScreen.cardControlsTitle')}
        </Text>
        {hasMenu ? (
          <TouchableBox
            position="absolute"
            top={8}
            right={8}
            p={10}
            accessibilityLabel={MORE}
            onPress={openMenu}
          >
            <Svg source="BurgerVertical" width={24} height={24} />
          </TouchableBox>
        ) : null}
        {inOrderOfUse(cards).map(({type, status, physicalCardId, accountId, address}) => {
          const cardId = physicalCardId ?? accountId ?? ''
          return (
            <CardStatus
              key={cardId}
              cardId={cardId}
              cardHolderId={childMemberId}
              type={type}
              status={status}
              showMoreThanOnePhysicalCardTooltip={physicalCards.length > 1}
            >
              <OrderedCard cardId={cardId} address={address} />
            </CardStatus>
          )
        })}
      </ZuntoCard>
      {cards.length > 0 && physicalCards.length === 0 ? <OrderPhysicalCardPromo /> : null}
    </ScrollView>
  )
}
