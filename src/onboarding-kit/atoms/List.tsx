/*
 * Lays out rows from top to bottom and offers a row with an optional bullet beside its content.
 */
import {Fragment, type ReactElement, type ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {Box} from '@/design-system/components/Box'

const ALIGNMENT = {left: 'flex-start', center: 'center', right: 'flex-end'} as const

interface ListProps {
  name: string
  items: readonly ReactElement[]
  align?: keyof typeof ALIGNMENT
  style?: StyleProp<ViewStyle>
}

/**
 * Keys come from the name and the position, such as "emoji list-item-0", so an item that moves
 * doesn't take its state along.
 */
export const List = ({name, items, align = 'left', style}: ListProps) => (
  <Box width="100%" alignItems={ALIGNMENT[align]} style={style}>
    {items.map((item, index) => (
      <Fragment key={`${name}-item-${index}`}>{item}</Fragment>
    ))}
  </Box>
)

interface ListItemProps {
  bullet?: ReactNode
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * The content takes the width the bullet leaves, so long text wraps beside it.
 */
export const ListItem = ({bullet, children, style}: ListItemProps) => (
  <Box flexDirection="row" alignItems="flex-start" mb={30} style={style}>
    {bullet ? <Box mr={5}>{bullet}</Box> : null}
    <Box flex={1}>{children}</Box>
  </Box>
)
