import {useEffect, useEffectEvent, useRef, type ReactNode} from 'react'
import {Animated, View, type ScrollView, type ViewStyle} from 'react-native'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useProgressStepper} from '../progress-stepper/ProgressStepperContext'

interface ItemContainerProps {
  children?: ReactNode
  showProgressStepper?: boolean
  progressKey?: string
  pageNumber?: number
  scrollDisabled?: boolean
  extraScrollHeight?: number
  /** Told where the page's content ends, from the top of its frame. */
  onContentEnd?: (end: number) => void
  style?: Animated.WithAnimatedValue<ViewStyle>
}

/** The scrolling frame of one page, which leaves room for the step indicator and moves it along. */
export const ItemContainer = ({
  children,
  showProgressStepper,
  progressKey,
  pageNumber,
  scrollDisabled,
  extraScrollHeight,
  onContentEnd,
  style,
}: ItemContainerProps) => {
  const {height, setKey, setIsVisible, translateY} = useProgressStepper()
  const scroll = useRef<ScrollView>(null)
  const offset = useRef(0)

  useEffect(() => {
    if (!progressKey) return
    setKey(progressKey)
    setIsVisible(true)
  }, [progressKey, setKey, setIsVisible])

  useEffect(() => {
    if (showProgressStepper !== undefined) setIsVisible(showProgressStepper)
  }, [showProgressStepper, setIsVisible])

  const startAtTop = useEffectEvent(() => {
    // The page before may have scrolled it away before it was even shown.
    translateY.setValue(0)
    if (height > 0 && offset.current !== 0) scroll.current?.scrollTo({x: 0, y: 0})
  })
  // Only a change of page brings the indicator back; a change of its height alone must not scroll what is being read.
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
          onScroll={(event) => {
            offset.current = event.nativeEvent.contentOffset.y
            translateY.setValue(-offset.current)
          }}
          contentContainerStyle={{flexGrow: 1, paddingTop: height}}
        >
          {children}
          <View onLayout={({nativeEvent}) => onContentEnd?.(nativeEvent.layout.y)} />
        </KeyboardAwareScroll>
      </View>
    </Animated.View>
  )
}
