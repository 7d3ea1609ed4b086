/*
 * Works out which pages the flow for a new card goes through. RequestNewCard calls it without a
 * path at first and again at each choice, and keeps the result as its steps. Because every path
 * begins with the type page, and both physical ones go on with the reason page, swapping the steps
 * leaves the page the user is on in its place.
 */
import type {Step} from '@/components/form-flow/StepFlow'
import type {MissingCardData} from '../missing-card/types'
import {CardTypeSelection} from './CardTypeSelection'
import {LockDigitalCard} from './LockDigitalCard'
import {PhysicalCardDamageAddress} from './PhysicalCardDamageAddress'
import {PhysicalCardDamageInfo} from './PhysicalCardDamageInfo'
import {PhysicalCardLostOrStolenAddress} from './PhysicalCardLostOrStolenAddress'
import {PhysicalCardLostOrStolenDate} from './PhysicalCardLostOrStolenDate'
import {PhysicalCardLostOrStolenInfo} from './PhysicalCardLostOrStolenInfo'
import {PhysicalCardReason} from './PhysicalCardReason'
import type {NewCardShared, RequestNewCardPath} from './types'

type NewCardPage = Step<MissingCardData, NewCardShared>

const page = (stepName: string, component: NewCardPage['component']): NewCardPage => ({
  stepName,
  component,
  showPrimaryElement: true,
  showSecondaryElement: true,
})

/**
 * Made once, so the same page is the same object in each path it belongs to.
 */
const pages = {
  type: page('Card type selection', CardTypeSelection),
  digital: page('Lock Digital Card', LockDigitalCard),
  reason: page('Physical Card Reason', PhysicalCardReason),
  damageInfo: page('Physical Card Damage Info', PhysicalCardDamageInfo),
  damageAddress: page('Physical Card Damage Address', PhysicalCardDamageAddress),
  lostInfo: page('Physical Card Lost or Stolen Info', PhysicalCardLostOrStolenInfo),
  lostDate: page('Physical Card Lost or Stolen Date', PhysicalCardLostOrStolenDate),
  lostAddress: page('Physical Card Lost or Stolen Address', PhysicalCardLostOrStolenAddress),
}

interface Known {
  /** Nothing is left to lock. */
  isLocked: boolean
  /**
   * A date is known already, so the date page is left out.
   */
  isDateSet: boolean
}

/** The pages of a path; what is known already isn't asked for. */
export const newCardSteps = (path?: RequestNewCardPath, known?: Known): readonly NewCardPage[] => {
  // Covers the time before a choice as well as the digital path.
  if (path?.type !== 'PHYSICAL') return [pages.type, pages.digital]
  // What is known doesn't matter here, since neither a lock nor a date is asked for.
  if (path.reason === 'DAMAGED') return [pages.type, pages.reason, pages.damageInfo, pages.damageAddress]
  // With nothing known this gives five pages, the total RequestNewCard starts with. With a locked
  // card and no date it gives four, and with both known three: type, reason and address.
  return [
    pages.type,
    pages.reason,
    ...(known?.isLocked ? [] : [pages.lostInfo]),
    ...(known?.isDateSet ? [] : [pages.lostDate]),
    pages.lostAddress,
  ]
}
