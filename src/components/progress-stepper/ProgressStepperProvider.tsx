/*
 * Keeps the state of a step indicator and shares it through context with the pages it wraps. They
 * pick the step and the visibility through the setters and can move `translateY`, while the
 * measured height flows back to them. The indicator is positioned absolutely, so it takes no room
 * from the pages.
 */
import {useState, type ReactNode} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {ProgressStepper} from './ProgressStepper'
import {ProgressStepperContext, type IProgressStepperStep} from './ProgressStepperContext'

export interface ProgressStepperProviderProps {
  children: ReactNode
  steps?: readonly IProgressStepperStep[]
  selectedKey?: string
}

/** Draws the step indicator above a flow's pages, which choose its step, show or hide it and scroll it away. */
export const ProgressStepperProvider = ({
  children,
  steps = [],
  selectedKey,
}: ProgressStepperProviderProps) => {
  // The prop gives the starting step; from then on `setKey` decides.
  const [key, setKey] = useState(selectedKey ?? steps[0]?.key)
  const [isVisible, setVisible] = useState(false)
  // Known only after `onLayout`, so it is still 0 in the render that first shows the indicator.
  const [drawnHeight, setDrawnHeight] = useState(0)
  const [translateY] = useState(() => new Animated.Value(0))
  // Without a `selectedKey` nothing is drawn, even though `key` falls back to the first step.
  const isDrawn = isVisible && steps.length > 0 && selectedKey !== undefined

  const setIsVisible = (next: boolean) => {
    // Asked for before the state changes that alter the layout, and skipped when the visibility
    // stays as it was.
    if (next !== isVisible) layoutAnimation.animateNext()
    if (!next) setDrawnHeight(0)
    setVisible(next)
  }

  return (
    <ProgressStepperContext.Provider
      value={{height: isDrawn ? drawnHeight : 0, setKey, setIsVisible, translateY}}
    >
      {isDrawn ? (
        <Animated.View
          // It lies above the page, which is scrolled from there too.
          pointerEvents="none"
          style={[styles.indicator, {transform: [{translateY}]}]}
          onLayout={(event) => setDrawnHeight(event.nativeEvent.layout.height)}
        >
          <ProgressStepper steps={steps} selectedKey={key} />
        </Animated.View>
      ) : null}
      {children}
    </ProgressStepperContext.Provider>
  )
}

const styles = StyleSheet.create({
  indicator: {position: 'absolute', top: 0, left: 0, right: 0, paddingTop: 20, zIndex: 1},
})
