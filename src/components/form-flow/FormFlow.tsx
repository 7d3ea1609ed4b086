import {use, useEffect, useImperativeHandle, useState, type Ref} from 'react'
import {Animated, Platform, StyleSheet, View, type ViewStyle} from 'react-native'
import {Config} from '@/core/config/Config'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {inert} from '@/overlays/focus/inert'
import {followPage} from '@/overlays/focus/moveFocus'
import {useNativeDriver} from '@/platform/nativeDriver'
import {PageContext} from '@/routing/screen'
import {StayContext} from '@/routing/StayingScreen'
import {analyticsService} from '@/core/analytics/analyticsService'
import {ProgressStepper} from '../progress-stepper/ProgressStepper'
import type {IProgressStepperProps} from '../progress-stepper/types'
import {Background} from './Background'
import {ItemContainer} from './ItemContainer'
import {STAGE_ROOM, StageIndicator, stagesOf} from './StageIndicator'
import type {FormData, FormFlowHandle, FormFlowStep, RenderSwipePage} from './types'
import {usePageFocus} from './usePageFocus'
import {usePager} from './usePager'

export interface FormFlowProps<Data extends object = FormData> {
  componentData: readonly FormFlowStep[]
  renderSwipePage: RenderSwipePage<Data>
  setPageNumber?: (page: number) => void
  /** The stages that stand above the pages; `selectedKey` is the first. */
  progressStepper?: IProgressStepperProps
  ref?: Ref<FormFlowHandle>
}

/** Fades the first arriving page in; the value stays at 1, so that later pages show at once. */
const useFirstArrivalFade = (hasArrived: boolean) => {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (!hasArrived) return
    const duration = Platform.OS === 'ios' ? 150 : 100
    Animated.timing(opacity, {toValue: 1, duration, useNativeDriver}).start()
  }, [hasArrived, opacity])
  return opacity
}

/** The drawing that a step names stays behind all pages once that step has been reached. */
const useBackgroundImage = (step: FormFlowStep) => {
  const [background, setBackground] = useState(step.backgroundImage)
  if (step.backgroundImage && step.backgroundImage !== background) setBackground(step.backgroundImage)
  return background
}

/** Runs a task of several pages; pages change only through `goToNextPage` and `goToPreviousPage`. */
export const FormFlow = <Data extends object = FormData>({
  componentData,
  renderSwipePage,
  setPageNumber,
  progressStepper,
  ref,
}: FormFlowProps<Data>) => {
  const isPreview = Config.isLessonPreview
  const width = useScreenWidth()
  const {pageNumber, wantedPage, position, statusOf, isMoving, isVisible, goToNextPage, goToPreviousPage} =
    usePager(componentData.length, setPageNumber, isPreview)
  const [formData, setFormData] = useState({} as Data)
  const step = componentData[pageNumber]
  const background = useBackgroundImage(step)
  const [windowHeight, setWindowHeight] = useState(0)
  const [contentEnds, setContentEnds] = useState<Record<number, number>>({})
  const hasArrived = componentData.some((_, index) => index > 0 && statusOf(index) === 'current')
  const fade = useFirstArrivalFade(hasArrived)
  const currentPage = usePageFocus(pageNumber, followPage)
  const stages = progressStepper ? stagesOf(componentData) : []
  const isStageVisible = stages.some((stage, index) => stage && isVisible(index))
  // What isn't measured yet may reach anywhere, but a page that is merely coming takes nothing away.
  const ends = componentData.map((_, index) => (isVisible(index) ? (contentEnds[index] ?? 0) : 0))
  const reach = contentEnds[pageNumber] === undefined ? windowHeight : Math.max(...ends)
  const [scrolled] = useState(() => new Animated.Value(0))

  const screen = use(StayContext)
  const goBack = (page?: number) => {
    if (screen?.mayLeave() ?? true) goToPreviousPage(page)
  }
  useImperativeHandle(ref, () => ({
    goToNextPage: () => goToNextPage(),
    goToPreviousPage: () => goBack(),
  }))

  // By what the list says: many flows make it anew with each drawing.
  const stepCount = componentData.length
  const {stepName} = step
  useEffect(() => {
    analyticsService.trackEvent('form_flow_advanced', {step: pageNumber + 1, stepCount, stepName})
  }, [pageNumber, stepCount, stepName])

  const addToFormData = (values: Partial<Data>) => setFormData((latest) => ({...latest, ...values}))

  const translateX = position.interpolate({inputRange: [0, 1], outputRange: [0, -width]})

  return (
    <View style={styles.window} onLayout={({nativeEvent}) => setWindowHeight(nativeEvent.layout.height)}>
      {background ? <Background key={background} source={background} room={windowHeight - reach} /> : null}
      {progressStepper && isStageVisible ? (
        <StageIndicator {...{position, isMoving, scrolled, stages, width}}>
          <ProgressStepper
            {...progressStepper}
            selectedKey={stages[pageNumber] ?? progressStepper.selectedKey}
          />
        </StageIndicator>
      ) : null}
      <Animated.View
        // The second tap of a double tap must not press the arriving page.
        pointerEvents={isMoving ? 'none' : 'auto'}
        // Android scrolls and selects only what lies within its parents, so the row is as wide as all pages.
        style={[styles.row, {width: componentData.length * width, transform: [{translateX}]}]}
      >
        {componentData.map(({component}, index) => {
          const status = statusOf(index)
          if (status === 'unmounted') return null
          return (
            // A page out of view keeps its fields, and can't be reached by keyboard or screen reader.
            <View
              key={index}
              ref={index === pageNumber ? currentPage : undefined}
              {...inert(isMoving && index === pageNumber)}
              style={[styles.page, {left: index * width, width}, isVisible(index) ? null : styles.away]}
            >
              <ItemContainer
                roomAbove={stages[index] ? STAGE_ROOM : 0}
                scrollDisabled={step.scrollDisabled}
                extraScrollHeight={step.extraScrollHeight}
                onScroll={
                  index === pageNumber && !isMoving ? (offset) => scrolled.setValue(offset) : undefined
                }
                onContentEnd={(end) => setContentEnds((ends) => ({...ends, [index]: end}))}
                pageNumber={pageNumber}
                style={index === 0 || isPreview ? undefined : {opacity: fade}}
              >
                <PageContext value={index === wantedPage}>
                  {renderSwipePage({
                    ItemComponent: component,
                    index,
                    pageNumber,
                    isPageShowing: status === 'current',
                    isPageLast: pageNumber === componentData.length - 1,
                    formData,
                    goToNextPage: () => goToNextPage(index),
                    goToPreviousPage: () => goBack(index),
                    addToFormData,
                  })}
                </PageContext>
              </ItemContainer>
            </View>
          )
        })}
      </Animated.View>
    </View>
  )
}

/**
 * A browser scrolls even a hidden overflow to a field that takes the focus while its page is still on the way, and
 * forgets how far a page was scrolled that isn't laid out.
 */
const inBrowser = {window: {overflow: 'clip'}, away: {visibility: 'hidden'}} as object as Record<
  'window' | 'away',
  ViewStyle
>
const onPhone: typeof inBrowser = {window: {overflow: 'hidden'}, away: {display: 'none'}}
const {window, away} = Platform.OS === 'web' ? inBrowser : onPhone

const styles = StyleSheet.create({
  window: {flex: 1, ...window},
  row: {flex: 1},
  page: {position: 'absolute', top: 0, bottom: 0},
  away,
})
