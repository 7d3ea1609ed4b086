/*
 * Asks why a physical card is to be replaced. The answer sets the path again and so overrides the
 * reason that CardTypeSelection put in.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {OptionsCard} from '../OptionsCard'
import type {NewCardStep} from './types'

export const PhysicalCardReason = ({choosePath, goToNextPage}: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  // Returns a handler, so that calling choose while rendering changes nothing until the option is
  // pressed.
  const choose = (reason: 'DAMAGED' | 'LOST/STOLEN') => () => {
    choosePath({type: 'PHYSICAL', reason})
    goToNextPage()
  }
  return (
    <OptionsCard
      svg="OrderPhysicalCard"
      title={t('physicalCardReasonSelectionScreen.title')}
      options={[
        {title: t('physicalCardReasonSelectionScreen.damaged'), onPress: choose('DAMAGED')},
        {title: t('physicalCardReasonSelectionScreen.lost'), onPress: choose('LOST/STOLEN')},
      ]}
    />
  )
}
