import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {LottiePlayer, type LottiePlayerProps} from '@/platform/lottie'

/** A physical card comes out of its printer. */
export const PrintCardAnimation = (player: Partial<LottiePlayerProps>) => (
  <LottiePlayer
    source={lottieAnimations.physicalCardComingSoon}
    {...player}
    style={[{width: '75%', aspectRatio: 1}, player.style]}
  />
)
