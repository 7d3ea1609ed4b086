/*
 * Joins the route tables of the sandbox into two, split by whether a call needs a token. A key
 * that occurs twice within one of them is silently taken from the later spread.
 */
import type {OpenCalls, SignedInCalls} from './calls'
import {cardCalls} from './cards'
import {contentCalls} from './content'
import {documentCalls} from './documents'
import {earningCalls} from './earnings'
import {memberCalls} from './members'
import {moneyCalls} from './money'
import {onboardingCalls} from './onboarding'
import {openSessionCalls, sessionCalls} from './sessions'
import {signUpCalls} from './signUp'
import {trackerCalls} from './tracker'

/** Answered without a token. */
export const openCalls: OpenCalls = {
  ...openSessionCalls,
  ...signUpCalls,
  ...documentCalls,
  ...contentCalls,
  ...trackerCalls,
}

/**
 * These handlers count on a caller, so the token must be resolved before one of them runs.
 */
export const signedInCalls: SignedInCalls = {
  ...sessionCalls,
  ...memberCalls,
  ...cardCalls,
  ...moneyCalls,
  ...earningCalls,
  ...onboardingCalls,
}
