/*
 * Draws a black line icon of an arrow rising out of an open box.
 */
import Svg, {Path} from 'react-native-svg'

export const ShareIcon = () => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" stroke="black" strokeWidth={1.5}>
    <Path
      d="M10 13V2M6.5 5 10 1.5 13.5 5M6 8.5H4v10h12v-10h-2"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
