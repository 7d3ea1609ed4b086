/*
 * Offers two kinds of report as options and passes the chosen one to the flow as a type.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {OptionsCard} from '../OptionsCard'
import type {CardControlsType, ControlsStep} from './types'

export const CardControlTypeSelection = ({setCardControlsType, goToNextPage}: ControlsStep) => {
  const {t} = useTranslation('childCard')
  // Takes the type at render and gives back the press handler; the type is stored before the flow
  // moves on.
  const choose = (type: CardControlsType) => () => {
    setCardControlsType(type)
    goToNextPage()
  }
  return (
    <OptionsCard
      options={[
        {title: t('cardTypeSelection.lostOrStolen'), onPress: choose('REPORT_LOST_OR_STOLEN')},
        {
          title: t('cardTypeSelection.unauthorizedTransactions'),
          onPress: choose('REPORT_UNAUTHORIZED_TRANSACTIONS'),
        },
      ]}
    />
  )
}
