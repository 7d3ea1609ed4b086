import {prepareLottie} from '@/platform/lottie'
import {lottieAnimations, type AnimationName} from '../assets/lottieAnimations'

const ART = {
  primary: {check: 'roundLoaderCheckWhite', cross: 'roundLoaderFailWhite'},
  secondary: {check: 'roundLoaderCheck', cross: 'roundLoaderFail'},
} satisfies Record<string, Record<string, AnimationName>>

export type SpinnerVariant = keyof typeof ART

export const spinnerArt = (variant: SpinnerVariant, isFailed: boolean) =>
  lottieAnimations[ART[variant][isFailed ? 'cross' : 'check']]

/** Often it is the network that keeps a button or the whole screen busy: what shows then has to be there before. */
export const prepareSpinners = () => {
  prepareLottie()
  const names = Object.values(ART).flatMap(({check, cross}): AnimationName[] => [check, cross])
  for (const name of ['Zloader' as const, ...names]) lottieAnimations[name]().catch(() => {})
}
