/*
 * Tells a parent why a child's cards are locked, with the child taken from the route's params. A
 * selector boils the store down to one message key, which picks the text and decides whether the
 * button for a new card appears. Without a key nothing is drawn.
 */
import {InfoCard} from '@/components/cards/InfoCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useEased} from '@/platform/layoutAnimation/useEased'
import {useAppSelector} from '@/store/hooks'
import {selectHasAllLockedCard, selectHasChildReportCard} from '@/store/physicalCards/selectors'
import {CardReplacementEnum} from '@/store/physicalCards/types'
import type {RootState} from '@/store/types'

/**
 * The order is the priority: a report says more than the bare fact of a lock, so reports are asked
 * about first. A child with both kinds of report gets the lost-or-stolen message. The returned
 * keys must also exist under 'messages' in the translations.
 */
const selectMessage = (state: RootState, memberId: string) => {
  const {LOST_STOLEN, UNAUTHORIZED_TRANSACTIONS} = CardReplacementEnum
  if (selectHasChildReportCard(state, memberId, LOST_STOLEN)) return 'childReportedCardLostOrStolen'
  if (selectHasChildReportCard(state, memberId, UNAUTHORIZED_TRANSACTIONS))
    return 'childReportedUnauthorizedTransaction'
  return selectHasAllLockedCard(state, memberId) ? 'allCardsAreLocked' : undefined
}

/** Why the child's cards are locked; nothing while one can be used. */
export const CardLockMessage = () => {
  const {childMemberId} = useScreenParams('ManageCards')
  const {t} = useTranslation('manageCards')
  const message = useEased(useAppSelector((state) => selectMessage(state, childMemberId)))
  if (!message) return null
  // Opens the request for a new card for this same child; offered just for a lost or stolen card.
  const orderNewCard = () =>
    navigate('RequestNewCardNavigator', {screen: 'RequestNewCard', params: {childMemberId}})

  // A message may be one string or a list of them: wrapping and flattening turns both into a list.
  // The text serves as the key, so paragraphs within a message have to differ.
  return (
    <InfoCard mt={20} mx={20}>
      <Box gap={20}>
        {[t('messages', {returnObjects: true})[message]].flat().map((paragraph) => (
          <Text key={paragraph} variant="body2" color="white">
            {paragraph}
          </Text>
        ))}
        {message === 'childReportedCardLostOrStolen' ? (
          <Button
            backgroundColor="transparent"
            borderWidth={2}
            borderColor="white"
            px={15}
            onPress={orderNewCard}
          >
            {t('messages.cta')}
          </Button>
        ) : null}
      </Box>
    </InfoCard>
  )
}
