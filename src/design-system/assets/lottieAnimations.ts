/* Written by art/make-animations.ts. */

export type AnimationName = keyof typeof lottieAnimations

/**
 * Importing JSON dynamically yields a module object, so the document itself sits under default
 * once the promise resolves.
 */
type Loading = Promise<{default: object}>

/** The animation documents by their keys. A page loads one when it is first played. */
export const lottieAnimations = {
  // The arrow function is what delays the load: a bare import here would start as soon as this
  // module runs. The return type stands on each function and not on the object, so that
  // AnimationName remains the union of the exact keys.
  addfunds: (): Loading => import('./animations/addfunds.json'),
  cardwiggle: (): Loading => import('./animations/cardwiggle.json'),
  checklist: (): Loading => import('./animations/checklist.json'),
  invitekids: (): Loading => import('./animations/invitekids.json'),
  notifications: (): Loading => import('./animations/notifications.json'),
  onlineShopping: (): Loading => import('./animations/onlineShopping.json'),
  reactions: (): Loading => import('./animations/reactions.json'),
  retail: (): Loading => import('./animations/retail.json'),
  tasks: (): Loading => import('./animations/tasks.json'),
  timeline: (): Loading => import('./animations/timeline.json'),
  wallet: (): Loading => import('./animations/wallet.json'),
  uhoh: (): Loading => import('./animations/uhoh.json'),
  brokenZ: (): Loading => import('./animations/brokenZ.json'),
  // The capital Z belongs to both key and file name. The tests hold this document to a length of 6
  // seconds.
  Zloader: (): Loading => import('./animations/Zloader.json'),
  idvLoader: (): Loading => import('./animations/idvLoader.json'),
  roundLoader: (): Loading => import('./animations/roundLoader.json'),
  // The four variants with Check or Fail must run in a closed loop up to LOOP_BACK_POINT, so that
  // they can wait there before the outcome is played.
  roundLoaderCheck: (): Loading => import('./animations/roundLoaderCheck.json'),
  roundLoaderFail: (): Loading => import('./animations/roundLoaderFail.json'),
  roundLoaderCheckWhite: (): Loading => import('./animations/roundLoaderCheckWhite.json'),
  roundLoaderFailWhite: (): Loading => import('./animations/roundLoaderFailWhite.json'),
  checkMark: (): Loading => import('./animations/checkMark.json'),
  playComingSoon: (): Loading => import('./animations/playComingSoon.json'),
  playOnboardingInterstitial: (): Loading => import('./animations/playOnboardingInterstitial.json'),
  whatIsPlayMonster: (): Loading => import('./animations/whatIsPlayMonster.json'),
  physicalCardComingSoon: (): Loading => import('./animations/physicalCardComingSoon.json'),
  spinner: (): Loading => import('./animations/spinner.json'),
  fingerprint: (): Loading => import('./animations/fingerprint.json'),
  facialrecognition: (): Loading => import('./animations/facialrecognition.json'),
  // The tests take their names from the keys of this object, so a new entry is checked at once. It
  // must end as it began unless it is added to playedOnce, where gift is listed.
  gift: (): Loading => import('./animations/gift.json'),
}
