/*
 * Wraps the application in one view and listens there for touches while the reporter is enabled.
 * Touches go to the lazily loaded reporting module together with that view; the same module draws
 * the report beside the application. The open state of the report is held here, because it also
 * decides whether touches are recorded.
 */
import {lazy, Suspense, useRef, useState} from 'react'
import {Platform, View, type GestureResponderEvent} from 'react-native'
import {captureException} from '@/core/tracking/breadcrumbs'
import {ConsumerProps} from './enabling/ConsumerProps'
import {useDUZAPermission} from './enabling/useDUZAPermission'
import type {IFeedbackReporterProps} from './GlobalProps'

/** Everything else is loaded only where the reporter has been switched on. */
const load = () => import('./modal/Reporting')
const Reporting = lazy(() =>
  load().catch((error: unknown) => {
    // A failed load is tracked and replaced by an empty component, so the application around it
    // keeps running.
    captureException(error)
    return {default: () => null}
  }),
)

/**
 * The position is read from the event at once, before the wait for the module. A failed load
 * rejects here and is logged by the touch handler.
 */
const recordTouch = async (view: View | null, {nativeEvent: {pageX, pageY}}: GestureResponderEvent) => {
  const reporting = await load()
  await reporting.recordTouch(view, pageX, pageY)
}

/** A mouse touches nothing. */
const TOUCH_START = Platform.OS === 'web' ? 'onPointerDown' : 'onTouchStart'

/** Stands around the application. Once testers have switched it on, their screenshots become reports. */
export const FeedbackReporter = ({children, containerViewProps, ...settings}: IFeedbackReporterProps) => {
  const {DUZAPermission, isEnabled, setDUZAPermission} = useDUZAPermission()
  const [isModalOpen, setIsModalOpen] = useState(false)
  // Needs collapsable={false} below: Android may otherwise drop a view that only does layout,
  // leaving nothing to capture.
  const view = useRef<View>(null)
  // Turned off while the report is open, so touches within it leave no breadcrumbs.
  const isRecording = isEnabled && !settings.disableBreadrumbs && !isModalOpen
  const touchStart = {
    [TOUCH_START]: (event: GestureResponderEvent) =>
      recordTouch(view.current, event).catch((error: Error) => console.log(error.message)),
  }
  return (
    <ConsumerProps value={{DUZAPermission: {...DUZAPermission, isEnabled}, setDUZAPermission}}>
      <View
        ref={view}
        collapsable={false}
        style={{flex: 1}}
        {...(isRecording && touchStart)}
        {...containerViewProps}
      >
        {children}
        {isEnabled && (
          <Suspense>
            <Reporting
              {...settings}
              containerViewProps={containerViewProps}
              isModalOpen={isModalOpen}
              setIsModalOpen={setIsModalOpen}
            />
          </Suspense>
        )}
      </View>
    </ConsumerProps>
  )
}
