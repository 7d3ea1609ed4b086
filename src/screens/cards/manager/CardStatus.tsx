/*
 * Shows one card as a row with its name, a pill for its status and a lock toggle, and speaks a
 * change of status. The type picks the name, and lookOf turns the status into text and colours. A
 * physical card that is still ordered has no toggle and shows the children below instead.
 */
import type {ReactNode} from 'react'
import {HelpPopover} from '@/components/help/HelpPopover'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Divider} from '@/design-system/components/Divider'
import {Pill} from '@/design-system/components/Pill'
import {Text} from '@/design-system/components/Text'
import {useSpokenChange} from '@/design-system/components/useSpokenChange'
import {CardStatusEnum, CardTypeEnum, type CardStatus as Status, type CardType} from '@/store/cards/types'
import {LockToggle} from './LockToggle'
import {lookOf} from '../statusLooks'

interface CardStatusProps {
  cardId: string
  cardHolderId: string
  type?: CardType
  status?: Status
  /**
   * Has an effect just for an active physical card; for others the notice stays away.
   */
  showMoreThanOnePhysicalCardTooltip?: boolean
  /** Stands below a card that is on its way. */
  children?: ReactNode
}

/** One card of the child: which it is, how it stands, and the lock. */
export const CardStatus = ({
  cardId,
  cardHolderId,
  type = CardTypeEnum.DIGITAL,
  status = CardStatusEnum.ACTIVE,
  showMoreThanOnePhysicalCardTooltip = false,
  children,
}: CardStatusProps) => {
  const {t} = useTranslation('physicalCard')
  const {text, fill, color} = lookOf(status)
  const isPhysical = type === CardTypeEnum.PHYSICAL
  // Such a card can't be locked from here: the toggle gives way to an empty box, and this is the
  // one case in which children are rendered.
  const isOnItsWay = isPhysical && status === CardStatusEnum.ORDERED
  const endsSoon = isPhysical && status === CardStatusEnum.ACTIVE && showMoreThanOnePhysicalCardTooltip
  const name = t(isPhysical ? 'manageCardScreen.physical' : 'manageCardScreen.digital')

  // A look without text leaves the pill empty, and no translation is looked up for it.
  const standing = text && t(`manageCardScreen.${text}`)
  // The name comes first so that one hears which card changed, as in 'Digital Card, locked'.
  // Without a status text the filter drops the gap, leaving 'Digital Card' with no trailing comma.
  useSpokenChange([name, standing?.toLowerCase()].filter(Boolean).join(', '))

  // The empty box of 50 matches the toggle, which is 40 wide with a margin of 10, so the pills of
  // all rows end at the same place.
  return (
    <Box role="group" aria-label={name}>
      <Divider my={20} backgroundColor="mediumGrey" />
      <Box flexDirection="row" alignItems="center" minHeight={40}>
        <Text variant="body2">{name}</Text>
        {endsSoon ? (
          <Box ml={10}>
            <HelpPopover
              color="yellow"
              hitSlop={10}
              message={t('manageCardScreen.newPhysicalCardActivationNotice')}
            />
          </Box>
        ) : null}
        <Box flex={1} minWidth={8} />
        <Pill minWidth={100} backgroundColor={fill} color={color}>
          {standing}
        </Pill>
        {isOnItsWay ? (
          <Box width={50} />
        ) : (
          <LockToggle cardId={cardId} cardHolderId={cardHolderId} status={status} name={name} />
        )}
      </Box>
      {isOnItsWay ? children : null}
    </Box>
  )
}
