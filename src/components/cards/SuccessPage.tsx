import type {ComponentProps} from 'react'
import {Box} from '@/design-system/components/Box'
import {SuccessCard} from './SuccessCard'

/** A good end that is a page of its own: with the card's own margin it stands as far from the edges as every page. */
export const SuccessPage = (card: ComponentProps<typeof SuccessCard>) => (
  <Box p={10}>
    <SuccessCard {...card} />
  </Box>
)
