import {reset} from '@/routing/navigation'

const start = {name: 'InitialIDVerificationScreen'} as const
/** Nobody is asked whether to leave: what was typed is lost on purpose. */
const unasked = {overrideOnBlur: true}

export const useResetIDVFlow = () => ({
  /** A fresh flow at its first page. */
  resetIDVFlow: () =>
    reset(start, {name: 'OnboardingPathScreen'}, {name: 'IDVerificationScreen', params: unasked}),
  /** Back to the choice of roads. */
  exitIDVflow: () => reset(start, {name: 'OnboardingPathScreen', params: unasked}),
})
