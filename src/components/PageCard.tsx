import {Card, type CardProps} from '@/design-system/components/Card'

/** The card that holds a page, equally far from the edges on every screen. */
export const PageCard = (props: CardProps) => <Card m={20} {...props} />
