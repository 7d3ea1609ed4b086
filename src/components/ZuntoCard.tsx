import {Card, type CardProps} from '@/design-system/components/Card'

/** A card that leaves its padding to whoever fills it. */
export const ZuntoCard = (props: CardProps) => <Card p={0} {...props} />
