import {metrics} from '../theme/metrics'

/** The look of every card. A narrow phone keeps the room for what it holds. */
export const CardDefaultProps = {
  p: metrics.screenWidth < 360 ? 20 : 30,
  backgroundColor: 'white',
  shadow: 'medium',
  borderRadius: 15,
} as const
