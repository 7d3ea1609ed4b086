/*
 * Lets the user choose which kind of card to replace. A choice sets the path in RequestNewCard,
 * which swaps the steps, and then moves the flow on.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {CardTypeEnum} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {selectCardsByMemberIdAndType} from '@/store/physicalCards/selectors'
import {OptionsCard} from '../OptionsCard'
import type {NewCardStep, RequestNewCardPath} from './types'

export const CardTypeSelection = ({memberId, choosePath, goToNextPage}: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  const {PHYSICAL, DIGITAL} = CardTypeEnum
  const physicalCards = useAppSelector((state) => selectCardsByMemberIdAndType(state, memberId, PHYSICAL))
  const option = (title: string, path: RequestNewCardPath) => ({
    title,
    // The path goes first, as the page that follows depends on it.
    onPress: () => {
      choosePath(path)
      goToNextPage()
    },
  })
  const digital = option(t('cardTypeSelectionScreen.digital'), {type: DIGITAL})
  // The reason is provisional: the path leads to PhysicalCardReason, which sets it again. Until
  // then the longer of the two physical paths counts. This option is offered only if the child has
  // a physical card.
  const physical = option(t('cardTypeSelectionScreen.physical'), {type: PHYSICAL, reason: 'LOST/STOLEN'})
  return (
    <OptionsCard
      svg="OrderPhysicalCard"
      title={t('cardTypeSelectionScreen.title')}
      options={physicalCards.length > 0 ? [physical, digital] : [digital]}
    />
  )
}
