import type {ColorValue, ViewStyle} from 'react-native'
import Drawing, {Path} from 'react-native-svg'

interface TickProps {
  size: number
  color: ColorValue
  style?: ViewStyle
}

/** The mark of a ticked box. A whole icon font for it would delay the first screen. */
export const Tick = ({size, color, style}: TickProps) => (
  <Drawing width={size} height={size} viewBox="0 0 24 24" style={style} aria-hidden>
    <Path
      d="M5 12.5L10 17.5L19.500 7"
      fill="none"
      stroke={color}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Drawing>
)
