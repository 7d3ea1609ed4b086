/*
 * Asks for a date by handing the step's props through to MissingDate and adding the child's
 * wording.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {MissingDate} from '../missing-card/MissingDate'
import type {ControlsStep} from './types'

/**
 * Months count from zero, so this is 1 January 2021 in local time.
 */
const EARLIEST = new Date(2021, 0, 1)

export const LostOrStolenDate = (step: ControlsStep) => {
  const {t} = useTranslation('childCard')
  return (
    <MissingDate
      {...step}
      earliest={EARLIEST}
      title={t('lostOrStolenDate.title')}
      placeholder={t('lostOrStolenDate.datePickerPlaceHolder')}
      accessibilityLabel={t('lostOrStolenDate.datePickerArialabel')}
      cta={t('lostOrStolenDate.cta')}
    />
  )
}
