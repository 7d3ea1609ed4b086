/*
 * Puts one child's cards on a screen, with a menu behind a feature flag and an offer to order a
 * physical card. The child's id comes from the route; the member and the cards are read from the
 * store with it, so newly fetched members show up through the selectors. The cards are sorted and
 * each goes to CardStatus with an OrderedCard as its child, which leads on to activation. The
 * offer appears only when there is at least one card and none of them is physical.
 */
import {useEffect, useEffectEvent} from 'react'
import {ScrollView} from 'react-native'
import {Trans} from 'react-i18next'
import {nickNameOrFirstName, toPossessiveNoun} from '@/core/format/names'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {useScreenParams, useSetHeader} from '@/routing/screen'
import {useModal} from '@/overlays/route-modal/useModal'
import type {Address} from '@/store/addresses/types'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {CardStatusEnum, CardTypeEnum} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {getMembers} from '@/store/members/actions'
import {currentUserState, getMemberById} from '@/store/members/selectors'
import {type MemberCardEntry, selectCardsByMemberId} from '@/store/physicalCards/selectors'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {MailingAddressBlock} from '../MailingAddressBlock'
import {PrintCardAnimation} from '../PrintCardAnimation'
import {CardControlsContextModal} from './CardControlsContextModal'
import {CardLockMessage} from './CardLockMessage'
import {CardStatus} from './CardStatus'

/** Offers the first physical card. */
const OrderPhysicalCardPromo = () => {
  // The id is read from the route rather than passed as a prop, so this works only on the
  // ManageCards screen.
  const {childMemberId} = useScreenParams('ManageCards')
  const {t} = useTranslation('physicalCard')
  // The child's id travels on to the nested order screen, for that is how the order knows whose
  // card it is.
  const order = () =>
    navigate('OrderPhysicalCardNavigator', {screen: 'OrderPhysicalCard', params: {childMemberId}})
  return (
    <Card mx={20} mb={20} alignItems="center">
      <PrintCardAnimation autoPlay loop />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mt={20}>
        {t('orderPhysicalCard.title')}
      </Text>
      {t('orderPhysicalCard.main', {returnObjects: true}).map((paragraph) => (
        <Text key={paragraph} variant="body1-book" textAlign="center" mt={20}>
          {paragraph}
        </Text>
      ))}
      <Button
        variant="secondary"
        borderWidth={0}
        backgroundColor="zuntoYellow"
        mt={30}
        width="100%"
        onPress={order}
      >
        {t('orderPhysicalCard.cta')}
      </Button>
    </Card>
  )
}

/** Where a card is on its way to, and what to do once it has come. */
const OrderedCard = ({cardId, address}: {cardId: string; address?: Address}) => {
  const {t} = useTranslation('physicalCard')
  // The letter carries the name of the signed-in user, not the child's. Without a current user
  // both names are undefined, and the block still gets the address. The names are spread in after
  // the address, so they win over fields of the same name in it.
  const {firstName, lastName} = useAppSelector(currentUserState) ?? {}
  // Only the card's id is handed over; the status isn't changed here.
  const activate = () => navigate('ActivateCardStackNavigator', {screen: 'ActivateCard', params: {cardId}})
  return (
    <Box mt={20} gap={20}>
      <Text variant="body1-book">{`${t('manageCardScreen.mailedTo')}:`}</Text>
      {address ? <MailingAddressBlock mailingAddress={{...address, firstName, lastName}} /> : null}
      <Text variant="body1-book">
        <Trans
          ns="physicalCard"
          i18nKey="manageCardScreen.delivery"
          components={{bold: <Text variant="body1-bold" />}}
        />
      </Text>
      <ZuntoButton label={t('manageCardScreen.activateCta')} onPress={activate} />
    </Box>
  )
}

/**
 * The kind weighs two points and the status one, so the status never lifts a card over the other
 * kind: an active digital card gets 1 + 1 = 2, another digital one 1, an active physical one -1 +
 * 1 = 0 and any other physical one -1. The sort works on a copy, because sort changes its array in
 * place and the cards belong to the store.
 */
const rank = ({type, status}: MemberCardEntry) =>
  (type === CardTypeEnum.DIGITAL ? 1 : -1) + (status === CardStatusEnum.ACTIVE ? 1 : 0)

/** The digital card first, and of each kind the active ones before the others. */
const inOrderOfUse = (cards: readonly MemberCardEntry[]) => [...cards].sort((a, b) => rank(b) - rank(a))

/**
 * Both the button's accessibility label and the label of the menu it opens.
 */
const MORE = 'More card controls'

/** What a parent can do with the cards of one child. */
export const ManageCards = () => {
  const {childMemberId} = useScreenParams('ManageCards')
  const {t} = useTranslation('physicalCard')
  const setHeader = useSetHeader()
  const hasMenu = useFeatureFlag('PHYSICAL_CARD_SECOND_PHASE_FEATURE')
  const menu = useModal({name: 'Card Controls context menu'})
  const child = useAppSelector((state) => getMemberById(state, childMemberId))
  // The fallback stands outside the selector: a new empty array made inside it would look like a
  // change to the store hook each time.
  const cards = useAppSelector((state) => selectCardsByMemberId(state, childMemberId)) ?? []
  // More than one of these turns on the tooltip in each CardStatus, and none at all brings the
  // offer. With one digital card only, the counts are 1 and 0, so the offer is shown.
  const physicalCards = cards.filter(({type}) => type === CardTypeEnum.PHYSICAL)
  const name = toPossessiveNoun(nickNameOrFirstName(child))

  // The child may just have reported a card that would be unlocked here.
  useLoadOnOpen(childMemberId, () => getMembers())
  useFreshWhenSeen(['card'], getMembers)

  // An effect event sees the latest t and setHeader without being a dependency. The effect
  // therefore runs on mount and when the name changes, and not on each render that brings a new
  // function.
  const nameScreen = useEffectEvent(() => setHeader({headerTitle: t('manageCardScreen.screenTitle', {name})}))
  useEffect(() => nameScreen(), [name])

  // The modal's content gets closeModal of the same menu, so that it can close itself.
  const openMenu = () =>
    menu.openModal({
      label: MORE,
      component: <CardControlsContextModal childMemberId={childMemberId} onClose={menu.closeModal} />,
    })

  return (
    <ScrollView>
      <CardLockMessage />
      <Card m={20} p={20}>
        <Text variant="h2" accessibilityRole="header" textAlign="center" mx={30}>
          {t('manageCardScreen.cardControlsTitle')}
        </Text>
        {hasMenu ? (
          <TouchableBox
            position="absolute"
            top={8}
            right={8}
            zIndex={1}
            p={10}
            accessibilityLabel={MORE}
            onPress={openMenu}
          >
            <Svg source="BurgerVertical" width={24} height={24} />
          </TouchableBox>
        ) : null}
        {inOrderOfUse(cards).map(({type, status, physicalCardId, accountId, address}) => {
          // A physical card goes by its own id, and an entry without one by its account: with no
          // physicalCardId and accountId 'a1' the id is 'a1'. The same value is the React key and
          // the id that activation gets.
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
      </Card>
      {cards.length > 0 && physicalCards.length === 0 ? <OrderPhysicalCardPromo /> : null}
    </ScrollView>
  )
}
