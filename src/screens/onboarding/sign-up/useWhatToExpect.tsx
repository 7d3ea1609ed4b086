import {useEffect, useEffectEvent} from 'react'
import {useTranslation} from '@/core/hooks/useTranslation'
import {navigate} from '@/routing/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useReadingLoader} from '@/overlays/loader/useReadingLoader'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {inCents} from '@/screens/settings/subscription/inCents'
import {useActivePricings} from '@/screens/settings/subscription/useActivePricings'
import type {SignUpStepProps} from './types'
import {useShownTitle} from './useShownTitle'

/** What signing up takes and costs. A price that isn’t known leaves its place empty. */
export const useWhatToExpect = (page: SignUpStepProps) => {
  const {t} = useTranslation(['whatToExpect', 'common'])
  const {vql, ofi, loading, error} = useActivePricings()
  const {openModal, isModalOpen} = useModalSlot()
  useShownTitle(t('screen.header'), page)

  useReadingLoader(loading)

  const explain = useEffectEvent(() =>
    openModal({
      name: 'WhatToExpect Error Modal',
      component: <ErrorModal {...defaultErrorContent.uhoh} button={{label: t('common:back')}} />,
    }),
  )
  useEffect(() => {
    if (error) explain()
  }, [error])

  // The message leads back however it is put aside.
  const leave = useEffectEvent(() => {
    if (error) navigate('SignIn')
  })
  useEffect(() => (isModalOpen ? () => leave() : undefined), [isModalOpen])

  const values = {
    freeTrialDays: vql?.trialDays,
    vqlPrice: inCents(vql?.price),
    ofiPrice: inCents(ofi?.price),
  }
  return {
    gettingStarted: t('screen.gettingStarted', values),
    steps: t('screen.whatToExpectSteps', {returnObjects: true}),
    fees: t('screen.feesInfo', values),
    footnotes: [t('screen.footnote1', values), t('screen.footnote2')],
  }
}
