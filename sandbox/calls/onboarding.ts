/*
 * Connects the onboarding routes of a signed-in caller to the bank sign-in, identity and
 * onboarding domains. Questions with a fixed answer are served from constants, without looking at
 * the world or the caller. The other handlers pass the world and the caller on, and with them the
 * body where the domain function takes one.
 */
import {startBankSignIn} from '../domains/bankSignIn'
import {verifyIdentity} from '../domains/identity'
import {OCCUPATIONS, onboardParent, readBankProfile, TAX_COUNTRIES} from '../domains/onboarding'
import type {SignedInCalls} from './calls'

/**
 * Both parent-onboarding routes end in onboardParent and differ only in its last argument: true
 * for the vql path, false for the idv path. Swapping the two would send a parent down the other
 * branch without a type error. From startBankSignIn only the id is passed on, so fields added to
 * its result don't reach the answer by themselves.
 */
export const onboardingCalls: SignedInCalls = {
  'GET /users/parent-onboarding-allowed': () => ({allowed: true}),
  'POST /browser-cookie/user-cookie': ({world, caller, body}) => ({
    id: startBankSignIn(world, caller, body).id,
  }),
  'POST /funding/kyc': ({world, caller}) => readBankProfile(world, caller),
  'GET /funding/kyc/occupations': () => OCCUPATIONS,
  'GET /funding/kyc/tax-foreign-countries': () => TAX_COUNTRIES,
  'POST /idv/verify': ({world, caller, body}) => verifyIdentity(world, caller, body),
  'POST /users/parent-onboarding/vql': ({world, caller, body}) => onboardParent(world, caller, body, true),
  'POST /users/parent-onboarding/idv': ({world, caller, body}) => onboardParent(world, caller, body, false),
}
