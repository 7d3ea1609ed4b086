/*
 * Puts one page's content into a scrolling frame and reports two things to the flow: how far it is
 * scrolled and where its content ends, measured by an empty view after the children. The last
 * offset is kept in a ref, so scrolling causes no render here.
 */
import {useEffect, useEffectEvent, useRef, type ReactNode} from 'react'
import {Animated, View, type ScrollView, type ViewStyle} from 'react-native'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'

interface ItemContainerProps {
  children?: ReactNode
  /** What lies above the page's top, and is scrolled away with it. */
  roomAbove: number
  /**
   * The flow's current page, not this frame's own position; a change of it sets off the return to
   * the top.
   */
  pageNumber?: number
  scrollDisabled?: boolean
  extraScrollHeight?: number
  onScroll?: (offset: number) => void
  /** Told where the page's content ends, from the top of its frame. */
  onContentEnd?: (end: number) => void
  style?: Animated.WithAnimatedValue<ViewStyle>
}

/** The scrolling frame of one page. */
export const ItemContainer = ({
  children,
  roomAbove,
  pageNumber,
  scrollDisabled,
  extraScrollHeight,
  onScroll,
  onContentEnd,
  style,
}: ItemContainerProps) => {
  const scroll = useRef<ScrollView>(null)
  const offset = useRef(0)

  // Pages below a stage return to the top on a turn, because the stage slides back to its
  // unscrolled place then and would cover their content. A page without one keeps its position. As
  // an effect event it reads the latest roomAbove without running when that changes.
  const startAtTop = useEffectEvent(() => {
    if (roomAbove > 0 && offset.current !== 0) scroll.current?.scrollTo({x: 0, y: 0, animated: false})
  })
  useEffect(() => startAtTop(), [pageNumber])

  return (
    <Animated.View style={[{flex: 1}, style]}>
      <View style={{flex: 1}}>
        <KeyboardAwareScroll
          ref={scroll}
          scrollEnabled={!scrollDisabled}
          extraRoom={extraScrollHeight}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({nativeEvent}) => {
            offset.current = nativeEvent.contentOffset.y
            onScroll?.(offset.current)
          }}
          contentContainerStyle={{flexGrow: 1, paddingTop: roomAbove}}
        >
          {children}
          <View onLayout={({nativeEvent}) => onContentEnd?.(nativeEvent.layout.y)} />
        </KeyboardAwareScroll>
      </View>
    </Animated.View>
  )
}
