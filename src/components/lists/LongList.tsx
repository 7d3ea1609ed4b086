import {FlashList, type FlashListRef} from '@shopify/flash-list'
import {useState, type ReactElement, type Ref} from 'react'
import {View, type ScrollViewProps, type StyleProp, type ViewStyle} from 'react-native'
import {SkeletonArea, useIsSkeletonLoading} from '@/design-system/skeleton/SkeletonArea'
import {ListCell} from '@/platform/listCell'
import {useNativeDriver} from '@/platform/nativeDriver'
import {PullToRefresh} from '@/platform/refresh'

interface RowPlace {
  isFirst: boolean
  /** Of its section. */
  isLast: boolean
  isInLastSection: boolean
}

type RowEntry<Row> = {kind: 'row'; key: string; row: Row} & RowPlace
type ListEntry<Row, Section> = {kind: 'section'; key: string; section: Section} | RowEntry<Row>

/**
 * Puts sections and their rows in one line. A row that is the same, in the same place, keeps its entry: with a list
 * that changes in one row, one row is drawn again.
 */
const makeEntries = <Row extends object, Section extends {data: readonly Row[]}>() => {
  const known = new WeakMap<Row, RowEntry<Row>>()

  const entryOf = (row: Row, key: string, place: RowPlace) => {
    const before = known.get(row)
    if (
      before?.key === key &&
      before.isFirst === place.isFirst &&
      before.isLast === place.isLast &&
      before.isInLastSection === place.isInLastSection
    )
      return before
    const entry = {kind: 'row' as const, key, row, ...place}
    known.set(row, entry)
    return entry
  }

  return (sections: readonly Section[], keyOf: (row: Row) => string, hasHeaders: boolean) =>
    sections.flatMap((section, position): ListEntry<Row, Section>[] => {
      const {data} = section
      const isInLastSection = position === sections.length - 1
      const rows = data.map((row, index) =>
        entryOf(row, keyOf(row), {isFirst: index === 0, isLast: index === data.length - 1, isInLastSection}),
      )
      // A section is known by its first row: titles can repeat.
      return hasHeaders && data.length > 0
        ? [{kind: 'section', key: `above ${rows[0].key}`, section}, ...rows]
        : rows
    })
}

const headerIndices = (entries: readonly {kind: string}[]) =>
  entries.flatMap(({kind}, index) => (kind === 'section' ? [index] : []))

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
