import {
  Animated,
  StyleSheet,
  View,
  Easing,
  PixelRatio,
  type ScrollView,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import {
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react'
import {Config} from '@/core/config/Config'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {followTurn} from '@/overlays/focus/moveFocus'
import {motion} from '@/platform/motion'
import {useNativeDriver} from '@/platform/nativeDriver'
import {SnapScroll} from '@/platform/snapScroll'
import {pageFromScrollOffset} from '../form-flow/pageFromScrollOffset'
import {usePageFocus} from '../form-flow/usePageFocus'

const vesselWidth = 10

interface SwiperProgressDotsProps {
  data: readonly unknown[]
  animatedValue: Animated.Value
  progressMultiplier?: number
}

/** One ring a page; a ball slides out of one ring while the next one's slides in. */
const SwiperProgressDots = ({data, animatedValue, progressMultiplier}: SwiperProgressDotsProps) => {
  const width = progressMultiplier || metrics.screenWidth
  return (
    <View style={styles.row} aria-hidden>
      {data.map((_, index) => {
        const translateX = animatedValue.interpolate({
          inputRange: [width * (index - 1), width * (index + 1)],
          outputRange: [-vesselWidth, vesselWidth],
          extrapolate: 'clamp',
        })
        return (
          <View key={index} style={styles.ring}>
            <Animated.View style={[styles.ball, {transform: [{translateX}]}]} />
          </View>
        )
      })}
    </View>
  )
}

const dot = {width: vesselWidth, height: vesselWidth, borderRadius: vesselWidth / 2}

/** With less motion the next page is there at once. */
const DOUBLE_PRESS = 300

export interface ZuntoSwiperRef {
  scrollToIndex: (index: number) => void
  goToNext: () => void
  goToPrev: () => void
}

interface ZuntoSwiperProps<Item> {
  componentData: readonly Item[]
  renderSwipePage: (page: {item: Item; index: number; pageNumber: number}) => ReactNode
  /** Told the page each time the list has come to rest on one. */
  setPageNumber?: (page: number) => void
  /** Told the page when it has changed, and once at first. */
  onPageChange?: (page: number) => void
  containerWidth?: number
  flatListStyles?: StyleProp<ViewStyle>
  showProgressBar?: boolean
  /** False where what stands around the pages is as tall as the tallest, and would jump. */
  deferPages?: boolean
  keyExtractor?: (item: Item, index: number) => string
  ref?: Ref<ZuntoSwiperRef>
}

/** Pages that one swipes through, with a dot for each. */
export const ZuntoSwiper = <Item,>({
  componentData,
  renderSwipePage,
  setPageNumber,
  onPageChange,
  containerWidth,
  flatListStyles,
  showProgressBar = true,
  deferPages = true,
  keyExtractor,
  ref,
}: ZuntoSwiperProps<Item>) => {
  const screenWidth = useScreenWidth()
  // Of whole pixels, else the places of the pages and of the list would drift apart.
  const width = PixelRatio.roundToNearestPixel(containerWidth || screenWidth)
  // The others are drawn while people look at the first.
  const pages = useDeferredValue(componentData, deferPages ? componentData.slice(0, 1) : componentData)
  const list = useRef<ScrollView>(null)
  const [pageNumber, setPage] = useState(0)
  const currentPage = usePageFocus(pageNumber, followTurn)
  const [offset] = useState(() => new Animated.Value(0))
  /** Ahead of the page while the list moves. */
  const [destination, setDestination] = useState(0)
  /** Whoever sees a page there may press on, though its dot still moves. */
  const [reached, setReached] = useState(0)
  const turnedAt = useRef(0)

  const showPage = (page: number) => {
    setReached(page)
    setDestination(page)
    setPage(page)
    setPageNumber?.(page)
  }

  const scrollToIndex = (index: number) => {
    if (index >= 0 && index < pages.length)
      list.current?.scrollTo({x: width * index, animated: !motion.isReduced()})
  }

  const goTo = (index: number) => {
    if (index < 0 || index >= componentData.length) return
    setDestination(index)
    scrollToIndex(index)
    if (!Config.isLessonPreview) return
    offset.setValue(width * index)
    showPage(index)
  }

  /** Whoever pressed before the page was there gets to it all the same. */
  const catchUp = () => {
    if (destination > pageNumber) scrollToIndex(destination)
  }

  /** From a page that has come to rest, and not by a double press: neither may skip one. */
  const turn = (step: 1 | -1) => {
    if (Date.now() - turnedAt.current < DOUBLE_PRESS) return
    turnedAt.current = Date.now()
    goTo(reached + step)
  }

  useImperativeHandle(ref, () => ({
    scrollToIndex,
    goToNext: () => turn(1),
    goToPrev: () => turn(-1),
  }))

  const reported = useRef<number | undefined>(undefined)
  useEffect(() => {
    if (reported.current === pageNumber) return
    reported.current = pageNumber
    onPageChange?.(pageNumber)
  })

  const onScroll = pageFromScrollOffset((event, page) => {
    setReached(page)
    const toValue = event.nativeEvent.contentOffset.x
    const easing = Easing.inOut(Easing.ease)
    Animated.timing(offset, {toValue, duration: 150, easing, useNativeDriver}).start(
      ({finished}) => finished && showPage(page),
    )
  }, pages)

  return (
    <>
      <SnapScroll
        ref={list}
        interval={width}
        pagingEnabled
        focusable
        onScroll={onScroll}
        onContentSizeChange={catchUp}
        scrollEventThrottle={16}
        style={[{width}, flatListStyles]}
      >
        {pages.map((item, index) => (
          <View
            key={keyExtractor?.(item, index) ?? index}
            ref={index === pageNumber ? currentPage : undefined}
            style={{width}}
          >
            {renderSwipePage({item, index, pageNumber})}
          </View>
        ))}
      </SnapScroll>
      {showProgressBar ? (
        <SwiperProgressDots data={componentData} animatedValue={offset} progressMultiplier={width} />
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', zIndex: 1, marginBottom: 20},
  ring: {
    ...dot,
    borderWidth: 1,
    borderColor: 'black',
    marginHorizontal: 6.5,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ball: {...dot, backgroundColor: 'black'},
})
