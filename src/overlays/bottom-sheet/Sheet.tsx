import {Animated, Platform, StyleSheet, View, Pressable, useWindowDimensions} from 'react-native'
import {useEffect, useState, type RefObject} from 'react'
import {metrics} from '@/design-system/theme/metrics'
import {phone} from '@/design-system/theme/phone'
import {theme} from '@/design-system/theme/theme'
import {inert} from '../focus/inert'
import {recoverFocus} from '../focus/moveFocus'
import {LiveRegion, textOf} from '@/design-system/components/LiveRegion'
import {BottomSheetOpenState, type BottomSheetContent} from './BottomSheetContext'
import type {useSheetDrag} from './useSheetDrag'

const ARROW_WIDTH = 12.5
const ARROW_OVERLAP_SPACE = 0.4
/** Both are counted from the middle of the screen. */
const ARROW_LEFT_VALUE = ARROW_OVERLAP_SPACE - ARROW_WIDTH / Math.SQRT2
const ARROW_RIGHT_VALUE = -ARROW_OVERLAP_SPACE

/** Two bars: a flat line while the sheet is open, an upward chevron while it peeks. */
const SheetHandle = ({position}: {position: Animated.Value}) => {
  const turn = (open: string, peeking: string) => ({
    transform: [{rotate: position.interpolate({inputRange: [0, 1], outputRange: [open, peeking]})}],
  })
  return (
    <View style={styles.row}>
      <Animated.View style={[styles.bar, styles.left, turn('180deg', '135deg')]} />
      <Animated.View style={[styles.bar, styles.right, turn('0deg', '45deg')]} />
    </View>
  )
}

export const SHEET_PEEKING_HEIGHT = 120
/** Android's navigation bar would take the touches of what peeks out. */
export const ROOM_BELOW = metrics.isAndroid ? (phone.room?.insets.bottom ?? 0) : 0

/** How far an open sheet's content keeps from a notch, or from an island, which reaches lower. */
const belowNotch = metrics.hasNotch ? Math.max(25, (phone.room?.insets.top ?? 0) - 22) : 0

type SheetProps = {
  header: RefObject<View | null>
  content: BottomSheetContent
  openState: BottomSheetOpenState
  /** 0: below the screen's edge, 1: in place. */
  presence: Animated.Value
  drag: ReturnType<typeof useSheetDrag>
  onNextPress: () => Promise<void>
  onHeaderPress: () => void
}

export const Sheet = ({
  header,
  content,
  openState,
  presence,
  drag,
  onNextPress,
  onHeaderPress,
}: SheetProps) => {
  const height = useWindowDimensions().height - ROOM_BELOW
  const {position, panHandlers, unlessDragged} = drag
  const [isPulledUp, setIsPulledUp] = useState(false)
  const {peekContent, explanationContent, bottomSheetBackgroundColor} = content
  const follow = (value: Animated.Value, outputRange: number[]) =>
    value.interpolate({inputRange: [0, 1], outputRange, extrapolate: 'clamp'})
  const top = follow(position, [0, height - SHEET_PEEKING_HEIGHT])
  const visibleHeight = follow(position, [height, SHEET_PEEKING_HEIGHT])
  const translateY = Animated.add(top, Animated.multiply(follow(presence, [1, 0]), visibleHeight))
  const corner = follow(position, [0, 20])

  // Below the screen's edge the explanation can't be reached, by a keyboard or a screen reader either.
  useEffect(() => {
    const listener = position.addListener(({value}) => setIsPulledUp(value < 1))
    return () => position.removeListener(listener)
  }, [position])
  const isRevealed = isPulledUp || openState === BottomSheetOpenState.FULLY_OPEN

  // The explanation takes a browser's focus along when it goes.
  useEffect(() => {
    const {current} = header
    if (Platform.OS === 'web' && isRevealed) return () => recoverFocus(current)
  }, [header, isRevealed])

  return (
    <View
      style={styles.screen}
      pointerEvents="box-none"
      // It stands outside the main part of the page.
      role="region"
      aria-label={textOf(peekContent)}
      {...inert(openState === BottomSheetOpenState.CLOSED)}
    >
      <Animated.View
        {...panHandlers}
        style={[
          styles.sheet,
          {
            height,
            backgroundColor: theme.colors[bottomSheetBackgroundColor],
            borderTopLeftRadius: corner,
            borderTopRightRadius: corner,
            transform: [{translateY}],
          },
        ]}
      >
        <Animated.View
          style={[
            styles.content,
            {paddingBottom: belowNotch, transform: [{translateY: follow(position, [belowNotch, 0])}]},
          ]}
        >
          <Pressable
            ref={header}
            accessibilityRole="button"
            aria-expanded={openState === BottomSheetOpenState.FULLY_OPEN}
            onPress={unlessDragged(onHeaderPress)}
          >
            <View style={styles.header}>
              <SheetHandle position={position} />
              <LiveRegion announcement={peekContent}>{peekContent}</LiveRegion>
            </View>
          </Pressable>
          <View style={isRevealed ? styles.explanation : styles.hidden}>
            {explanationContent(onNextPress)}
          </View>
        </Animated.View>
      </Animated.View>
    </View>
  )
}

/** A browser then moves the sheet without painting it anew. */
const layer = {willChange: 'transform'} as object

const styles = StyleSheet.create({
  row: {position: 'absolute', top: 25, left: '50%'},
  bar: {
    position: 'absolute',
    width: ARROW_WIDTH,
    height: 3,
    borderTopRightRadius: 2.5,
    borderBottomRightRadius: 2.5,
    backgroundColor: 'white',
  },
  left: {left: ARROW_LEFT_VALUE},
  right: {left: ARROW_RIGHT_VALUE},
  screen: {...StyleSheet.absoluteFill, bottom: ROOM_BELOW, overflow: 'hidden'},
  sheet: {position: 'absolute', bottom: 0, width: '100%', overflow: 'hidden', ...layer},
  header: {paddingTop: 40, minHeight: SHEET_PEEKING_HEIGHT},
  content: {flex: 1},
  explanation: {flex: 1},
  hidden: {display: 'none'},
})
