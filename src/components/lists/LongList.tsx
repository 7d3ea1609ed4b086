import {FlashList, type FlashListRef} from '@shopify/flash-list'
import {useState, type ReactElement, type Ref} from 'react'
import {View, type ScrollViewProps, type StyleProp, type ViewStyle} from 'react-native'
import {SkeletonArea, useIsSkeletonLoading} from '@/design-system/skeleton/SkeletonArea'
import {ListCell} from '@/platform/listCell'
import {useNativeDriver} from '@/platform/nativeDriver'
import {PullToRefresh} from '@/platform/refresh'
import {headerIndices, makeEntries, type ListEntry, type RowPlace} from './listEntries'

export type LongListHandle = Pick<FlashListRef<unknown>, 'scrollToTop'>

export interface LongListProps<Row extends object, Section extends {data: readonly Row[]}> extends Pick<
  ScrollViewProps,
  'onScroll' | 'scrollEnabled' | 'nestedScrollEnabled' | 'onContentSizeChange' | 'scrollsToTop'
> {
  ref?: Ref<LongListHandle>
  /** One section without a header makes a plain list. */
  sections: readonly Section[]
  keyOf: (row: Row) => string
  /** Rows are used again for other data as they scroll by: one that keeps state of its own shows it there. */
  renderRow: (row: Row, place: RowPlace) => ReactElement
  /** Stays at the top until the next section pushes it away; `isPinned` then, with rows passing beneath. */
  renderSectionHeader?: (section: Section, isPinned: boolean) => ReactElement
  /** What stands above the list and scrolls with it. */
  header?: ReactElement | null
  footer?: ReactElement | null
  /** Instead of rows, when there are none. */
  empty?: ReactElement
  /** The rows are placeholders and draw as such. */
  isSkeleton?: boolean
  /** From `useRefresh`. */
  refresh?: {refreshing: boolean; onRefresh: () => void}
  /** The end is near: time for the next page. */
  onEndReached?: () => void
  /** Room at both sides of everything in the list. */
  sides?: number
  style?: StyleProp<ViewStyle>
  /** Vertical room; a title at the top would ignore any other. */
  contentContainerStyle?: Pick<ViewStyle, 'paddingTop' | 'paddingBottom' | 'paddingVertical'>
}

/** A list of any length, which draws only what is seen. It fills the room that it is given and scrolls by itself. */
export const LongList = <Row extends object, Section extends {data: readonly Row[]}>({
  ref,
  sections,
  keyOf,
  renderRow,
  renderSectionHeader,
  header,
  footer,
  empty,
  isSkeleton = false,
  refresh,
  sides = 0,
  onEndReached,
  ...list
}: LongListProps<Row, Section>) => {
  const isPageSkeleton = useIsSkeletonLoading()
  const [entriesOf] = useState(makeEntries<Row, Section>)
  const entries = entriesOf(sections, keyOf, renderSectionHeader !== undefined)
  const inset = {paddingHorizontal: sides}
  // The shadows of neighbours would fall on each other; at the sides they have room.
  const rowInset = {...inset, overflow: 'hidden'} as const
  const around = (element?: ReactElement | null) =>
    element ? (
      <SkeletonArea connect={isPageSkeleton}>
        <View style={inset}>{element}</View>
      </SkeletonArea>
    ) : null

  return (
    <SkeletonArea connect={isSkeleton || isPageSkeleton}>
      <FlashList
        ref={ref as Ref<FlashListRef<ListEntry<Row, Section>>>}
        data={entries}
        keyExtractor={entryKey}
        getItemType={entryKind}
        CellRendererComponent={ListCell}
        renderItem={({item, target}) => (
          // A title that stays at the top is a copy: read aloud it would come twice.
          <View style={rowInset} aria-hidden={target === 'StickyHeader'}>
            <Entry
              entry={item}
              isPinned={target === 'StickyHeader'}
              renderRow={renderRow}
              renderSectionHeader={renderSectionHeader}
            />
          </View>
        )}
        stickyHeaderIndices={headerIndices(entries)}
        stickyHeaderConfig={STICKY}
        ListHeaderComponent={around(header)}
        ListFooterComponent={around(footer)}
        ListEmptyComponent={around(empty)}
        refreshControl={refresh ? <PullToRefresh {...refresh} /> : undefined}
        maintainVisibleContentPosition={NEWS_PUSH_DOWN}
        // An empty list ends at once: after a failure it would ask without end.
        onEndReached={entries.length > 0 && !isSkeleton ? onEndReached : undefined}
        onEndReachedThreshold={0.3}
        scrollEventThrottle={16}
        {...list}
      />
    </SkeletonArea>
  )
}

const STICKY = {useNativeDriver}
// Kept in place, what was read before would hide what a refresh brings above it.
const NEWS_PUSH_DOWN = {disabled: true}

const entryKey = ({key}: {key: string}) => key
const entryKind = ({kind}: {kind: string}) => kind

interface EntryProps<Row, Section> {
  entry: ListEntry<Row, Section>
  isPinned: boolean
  renderRow: (row: Row, place: RowPlace) => ReactElement
  renderSectionHeader?: (section: Section, isPinned: boolean) => ReactElement
}

const Entry = <Row, Section>({entry, isPinned, renderRow, renderSectionHeader}: EntryProps<Row, Section>) => {
  if (entry.kind === 'section') return renderSectionHeader?.(entry.section, isPinned) ?? null
  const {row, isFirst, isLast, isInLastSection} = entry
  return renderRow(row, {isFirst, isLast, isInLastSection})
}
