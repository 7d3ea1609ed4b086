import {ZuntoCard} from '@/components/ZuntoCard'
import type {CardProps} from '@/design-system/components/Card'

/** The frame of the flow's pages. */
export const InviteCard = (props: CardProps) => <ZuntoCard m={20} p={30} {...props} />
