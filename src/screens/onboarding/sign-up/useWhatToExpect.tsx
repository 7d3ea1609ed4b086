/*
 * Gathers the texts for the page on what signing up takes and costs, filling the active prices
 * into the translations. While the prices load a loader is tied to that state, and if they fail a
 * modal leads the parent back. The header is named on the way through useShownTitle.
 */
import {useEffect, useEffectEvent} from 'react'
import {useTranslation} from '@/core/hooks/useTranslation'
import {navigate} from '@/routing/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useReadingLoader} from '@/overlays/loader/useReadingLoader'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useWhenFailed} from '@/overlays/modal-slot/useWhenFailed'
import {inCents} from '@/screens/settings/subscription/inCents'
import {useActivePricings} from '@/screens/settings/subscription/useActivePricings'
import type {SignUpStepProps} from './types'
import {useShownTitle} from './useShownTitle'

/** Leads back however it is put aside. */
const PricesFailed = ({label, goBack}: {label: string; goBack: () => void}) => {
  const leave = useEffectEvent(goBack)
  // Going back hangs on the unmount, so the button and other ways of closing the modal all end in
  // the same place.
  useEffect(() => () => leave(), [])
  return <ErrorModal {...defaultErrorContent.uhoh} button={{label}} />
}

/** What signing up takes and costs. A price that isn’t known leaves its place empty. */
export const useWhatToExpect = (page: SignUpStepProps) => {
  const {t} = useTranslation(['whatToExpect', 'common'])
  // Either pricing may be undefined, hence the optional reads below.
  const {vql, ofi, loading, error} = useActivePricings()
  const {openModal} = useModalSlot()
  useShownTitle(t('screen.header'), page)

  useReadingLoader(loading)

  // Further on, a whole sign-up would be lost.
  const goBack = page.index === 0 ? () => navigate('SignIn') : page.goToPreviousPage
  // Closing the modal at index 0 leads to SignIn; at index 1 it calls goToPreviousPage.
  useWhenFailed(error, () =>
    openModal({
      name: 'WhatToExpect Error Modal',
      component: <PricesFailed label={t('common:back')} goBack={goBack} />,
    }),
  )

  // One set of values serves three texts, each taking the placeholders it names.
  const values = {
    freeTrialDays: vql?.trialDays,
    vqlPrice: inCents(vql?.price),
    ofiPrice: inCents(ofi?.price),
  }
  // returnObjects makes the steps a list instead of one string. The footnotes' order decides which
  // mark each gets.
  return {
    gettingStarted: t('screen.gettingStarted', values),
    steps: t('screen.whatToExpectSteps', {returnObjects: true}),
    fees: t('screen.feesInfo', values),
    footnotes: [t('screen.footnote1', values), t('screen.footnote2')],
  }
}
