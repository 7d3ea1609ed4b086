/*
 * Supplies the texts and the first selectable day to MissingDate, which does the work.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {MissingDate} from '../missing-card/MissingDate'
import type {NewCardStep} from './types'

/**
 * Months count from zero, so this is 1 July 2021, in local time.
 */
const EARLIEST = new Date(2021, 6, 1)

export const PhysicalCardLostOrStolenDate = (step: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  return (
    <MissingDate
      {...step}
      earliest={EARLIEST}
      title={t('missingCardDateScreen.title')}
      placeholder={t('missingCardDateScreen.datepicker')}
      cta={t('missingCardDateScreen.cta')}
    />
  )
}
