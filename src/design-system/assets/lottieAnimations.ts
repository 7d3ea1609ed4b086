/* Written by art/make-animations.ts. */

export type AnimationName = keyof typeof lottieAnimations

/** The animation documents by their keys. One is read only when first asked for. */
export const lottieAnimations = {
  get addfunds(): object {
    return require('./animations/addfunds.json')
  },
  get cardwiggle(): object {
    return require('./animations/cardwiggle.json')
  },
  get checklist(): object {
    return require('./animations/checklist.json')
  },
  get invitekids(): object {
    return require('./animations/invitekids.json')
  },
  get notifications(): object {
    return require('./animations/notifications.json')
  },
  get onlineShopping(): object {
    return require('./animations/onlineShopping.json')
  },
  get reactions(): object {
    return require('./animations/reactions.json')
  },
  get retail(): object {
    return require('./animations/retail.json')
  },
  get tasks(): object {
    return require('./animations/tasks.json')
  },
  get timeline(): object {
    return require('./animations/timeline.json')
  },
  get wallet(): object {
    return require('./animations/wallet.json')
  },
  get uhoh(): object {
    return require('./animations/uhoh.json')
  },
  get brokenZ(): object {
    return require('./animations/brokenZ.json')
  },
  get Zloader(): object {
    return require('./animations/Zloader.json')
  },
  get idvLoader(): object {
    return require('./animations/idvLoader.json')
  },
  get roundLoader(): object {
    return require('./animations/roundLoader.json')
  },
  get roundLoaderCheck(): object {
    return require('./animations/roundLoaderCheck.json')
  },
  get roundLoaderFail(): object {
    return require('./animations/roundLoaderFail.json')
  },
  get roundLoaderCheckWhite(): object {
    return require('./animations/roundLoaderCheckWhite.json')
  },
  get roundLoaderFailWhite(): object {
    return require('./animations/roundLoaderFailWhite.json')
  },
  get checkMark(): object {
    return require('./animations/checkMark.json')
  },
  get playComingSoon(): object {
    return require('./animations/playComingSoon.json')
  },
  get playOnboardingInterstitial(): object {
    return require('./animations/playOnboardingInterstitial.json')
  },
  get whatIsPlayMonster(): object {
    return require('./animations/whatIsPlayMonster.json')
  },
  get physicalCardComingSoon(): object {
    return require('./animations/physicalCardComingSoon.json')
  },
  get spinner(): object {
    return require('./animations/spinner.json')
  },
  get fingerprint(): object {
    return require('./animations/fingerprint.json')
  },
  get facialrecognition(): object {
    return require('./animations/facialrecognition.json')
  },
  get gift(): object {
    return require('./animations/gift.json')
  },
}
