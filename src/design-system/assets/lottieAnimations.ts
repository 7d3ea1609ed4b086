import type {animationNames} from './names'

export type AnimationName = (typeof animationNames)[number]

/** An animation document without a layer: it shows nothing, for one second. */
const standIn = {v: '5.7.0', fr: 60, ip: 0, op: 60, w: 100, h: 100, layers: []}

/** The animation documents by their keys. */
export const lottieAnimations = new Proxy({} as Record<AnimationName, object>, {get: () => standIn})
