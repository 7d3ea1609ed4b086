import {prepareLottie} from '@/platform/lottie'
import {lottieAnimations, type AnimationName} from '../assets/lottieAnimations'

const ART = {
  primary: {check: 'roundLoaderCheckWhite', cross: 'roundLoaderFailWhite'},
  secondary: {check: 'roundLoaderCheck', cross: 'roundLoaderFail'},
} satisfies Record<string, Record<string, AnimationName>>

export type SpinnerVariant = keyof typeof ART

export const spinnerArt = (variant: SpinnerVariant, isFailed: boolean) =>
  lottieAnimations[ART[variant][isFailed ? 'cross' : 'check']]

/** Often it is the network that keeps a button busy: what it shows then has to be there before. */
export const prepareSpinners = () => {
  prepareLottie()
  for (const {check, cross} of Object.values(ART))
    for (const name of [check, cross]) lottieAnimations[name]().catch(() => {})
}
