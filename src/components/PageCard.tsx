import type {CardProps} from '@/design-system/components/Card'
import {metrics} from '@/design-system/theme/metrics'
import {ZuntoCard} from './ZuntoCard'

const PADDING = metrics.screenWidth < 360 ? 20 : 30

/** The card that holds a page, equally far from the edges on every screen. */
export const PageCard = (props: CardProps) => <ZuntoCard m={20} p={PADDING} {...props} />
