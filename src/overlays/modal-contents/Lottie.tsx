import {LottiePlayer, type LottiePlayerProps} from '@/platform/lottie'

/** A vector animation at the size that modals give it. */
export const Lottie = ({style, loop = false, ...props}: LottiePlayerProps) => (
  <LottiePlayer {...props} loop={loop} style={[{width: 200, height: 200, marginBottom: 30}, style]} />
)
