/*
 * Provides a Box with the card defaults, and a two-column row that is reached as `Card.Row`. In
 * both, the caller's props come after the defaults and override them.
 */
import type {ReactNode} from 'react'
import {Box, type BoxProps} from './Box'
import {CardDefaultProps} from './cardDefaults'

export type CardProps = BoxProps

interface RowProps extends Omit<BoxProps, 'children'> {
  l?: ReactNode
  r?: ReactNode
  lProps?: BoxProps
  rProps?: BoxProps
}

/** A left content as wide as it is, and a right one that takes the rest. */
const CardRow = ({l, r, lProps, rProps, ...row}: RowProps) => (
  <Box flexDirection="row" width="100%" {...row}>
    {l ? (
      <Box justifyContent="flex-start" alignSelf="stretch" mr={20} {...lProps}>
        {l}
      </Box>
    ) : null}
    {r ? (
      <Box justifyContent="center" flex={1} {...rProps}>
        {r}
      </Box>
    ) : null}
  </Box>
)

const CardBox = (props: CardProps) => <Box {...CardDefaultProps} {...props} />

/**
 * `Object.assign` adds to `CardBox` itself and returns it, so `Card` is that same function.
 */
export const Card = Object.assign(CardBox, {Row: CardRow, displayName: 'Card'})
