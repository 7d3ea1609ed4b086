/*
 * Draws the toast and shares its controls. `ToastProvider` calls the hook once, hands opening and
 * closing to the screens through the context, and passes the remaining values to the container,
 * which is drawn after the children and so lies above them. The container reports its laid-out
 * height back to the hook, which uses it to size the jump.
 */
import {Animated, StyleSheet} from 'react-native'
import type {PropsWithChildren} from 'react'
import {theme} from '@/design-system/theme/theme'
import {LiveRegion} from '@/design-system/components/LiveRegion'
import {ToastContext} from './ToastContext'
import {TOAST_PADDING, useToast} from './useToast'

type ToastContainerProps = Omit<ReturnType<typeof useToast>, 'openToast' | 'closeToast'>

/** The yellow box near the bottom of the screen. It grows upwards. */
const ToastContainer = ({content, opacity, paddingTop, measure}: ToastContainerProps) => (
  <LiveRegion style={styles.place} announcement={content}>
    {content && (
      <Animated.View
        style={[styles.toast, {opacity, paddingTop}]}
        onLayout={(event) => measure(event.nativeEvent.layout.height)}
      >
        {content}
      </Animated.View>
    )}
  </LiveRegion>
)

export const ToastProvider = ({children}: PropsWithChildren) => {
  // `content` stays set until the fade-out has ended, so `isToastOpen` is still true while a toast
  // disappears.
  const {openToast, closeToast, ...toast} = useToast()
  return (
    <ToastContext value={{openToast, closeToast, isToastOpen: toast.content !== null}}>
      {children}
      <ToastContainer {...toast} />
    </ToastContext>
  )
}

const styles = StyleSheet.create({
  place: {position: 'absolute', bottom: 120, left: 10, right: 10},
  toast: {
    paddingBottom: TOAST_PADDING,
    paddingHorizontal: 20,
    borderRadius: 20,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
    backgroundColor: theme.colors.zuntoYellow,
  },
})
