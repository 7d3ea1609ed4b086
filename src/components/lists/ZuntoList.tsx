/*
 * Stacks ready-made elements in one full-width column, in the order given, and wraps each in a
 * keyed fragment so that its divider can follow it without a box around both.
 */
import {Fragment, type ReactElement} from 'react'
import {Box} from '@/design-system/components/Box'

export interface ZuntoListProps {
  /** Prefix of the entries' keys. */
  name: string
  items: readonly ReactElement[]
  align?: 'left' | 'center' | 'right'
  /**
   * Lines stand between entries only: three entries get two, one entry none.
   */
  showDivider?: boolean
}

const ALIGNMENT = {left: 'flex-start', center: 'center', right: 'flex-end'} as const

/** A column of entries, divided by lines if wanted. */
export const ZuntoList = ({name, items, align = 'left', showDivider = false}: ZuntoListProps) => (
  <Box width="100%" alignItems={ALIGNMENT[align]}>
    {items.map((item, index) => (
      <Fragment key={`${name}-${index}-item`}>
        {item}
        {showDivider && index < items.length - 1 ? (
          <Box width="100%" height={1} my={10} backgroundColor="rgba(0, 0, 0, 0.16)" />
        ) : null}
      </Fragment>
    ))}
  </Box>
)
