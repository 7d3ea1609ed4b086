import type {ColorValue} from 'react-native'
import Drawing, {Path} from 'react-native-svg'

interface TickProps {
  size: number
  color: ColorValue
}

/** The mark of a ticked box. A whole icon font for it would delay the first screen. */
export const Tick = ({size, color}: TickProps) => (
  <Drawing width={size} height={size} viewBox="0 0 24 24" aria-hidden>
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
