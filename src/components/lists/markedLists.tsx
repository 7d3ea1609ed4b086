/*
 * Draws columns of entries with a number, a bullet or an icon in front. Each exported list turns
 * its items into `MarkedRow` elements and hands these, with its remaining props, to `ZuntoList`,
 * which puts lines between them if asked. The lists work out which row is the last, because the
 * gap below a row belongs to the row and not to the column.
 */
import {Fragment, type ReactElement, type ComponentType, type ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'

interface ZuntoListProps {
  /** Prefix of the entries' keys. */
  name: string
  items: readonly ReactElement[]
  align?: 'left' | 'center' | 'right'
  showDivider?: boolean
}

const ALIGNMENT = {left: 'flex-start', center: 'center', right: 'flex-end'} as const

/** A column of entries, divided by lines if wanted. */
const ZuntoList = ({name, items, align = 'left', showDivider = false}: ZuntoListProps) => (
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

/**
 * Items are typed anew because a marked list may take data instead of elements, as
 * `IconBulletList` does; the other props pass through unchanged.
 */
type MarkedListProps<Item> = Omit<ZuntoListProps, 'items'> & {items: readonly Item[]}

interface MarkedRowProps {
  marker: ReactNode
  children: ReactNode
  /**
   * The last row leaves out its lower margin of 20, so that no gap hangs below the list.
   */
  isLast: boolean
  isCentered?: boolean
}

/** A marker, the entry beside it, and an even gap to the next one. */
const MarkedRow = ({marker, children, isLast, isCentered = true}: MarkedRowProps) => (
  <Box
    flexDirection="row"
    width="100%"
    alignItems={isCentered ? 'center' : 'flex-start'}
    mb={isLast ? 0 : 20}
  >
    {marker}
    <Box flex={1}>{children}</Box>
  </Box>
)

/**
 * The circle comes from a radius of 14, half of the side of 28; the number is the position plus
 * one, so the first entry reads 1.
 */
export const NumberedList = ({items, ...list}: MarkedListProps<ReactElement>) => (
  <ZuntoList
    {...list}
    items={items.map((item, index) => (
      <MarkedRow
        key={index}
        isLast={index === items.length - 1}
        marker={
          <Box
            width={28}
            height={28}
            borderRadius={14}
            mr={10}
            backgroundColor="#000000"
            alignItems="center"
            justifyContent="center"
          >
            <Text variant="body2-bold" color="white">
              {index + 1}
            </Text>
          </Box>
        }
      >
        {item}
      </MarkedRow>
    ))}
  />
)

/**
 * The bullet stays at the top of its row, beside the first line of an entry that wraps.
 */
export const BulletList = ({items, ...list}: MarkedListProps<ReactElement>) => (
  <ZuntoList
    {...list}
    items={items.map((item, index) => (
      <MarkedRow
        key={index}
        isCentered={false}
        isLast={index === items.length - 1}
        marker={
          <Text variant="body1" mr={10}>
            •
          </Text>
        }
      >
        {item}
      </MarkedRow>
    ))}
  />
)

interface IconBulletItem {
  Icon: ComponentType<{width: number; height: number}>
  text: ReactElement
  /**
   * Left out or 0, it becomes 48.
   */
  iconSize?: number
}

export const IconBulletList = ({items, ...list}: MarkedListProps<IconBulletItem>) => (
  <ZuntoList
    {...list}
    items={items.map(({Icon, text, iconSize}, index) => (
      <MarkedRow
        key={index}
        isLast={index === items.length - 1}
        marker={
          <Box mr={20} alignItems="center" justifyContent="center">
            <Icon width={iconSize || 48} height={iconSize || 48} />
          </Box>
        }
      >
        {text}
      </MarkedRow>
    ))}
  />
)
