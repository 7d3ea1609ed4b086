import type {PropsWithChildren} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {theme} from '@/design-system/theme/theme'
import {LiveRegion} from '../LiveRegion'
import {ToastContext} from './ToastContext'
import {TOAST_PADDING, useToast} from './useToast'

export const ToastProvider = ({children}: PropsWithChildren) => {
  const {content, opacity, paddingTop, measure, openToast, closeToast} = useToast()
  return (
    <ToastContext value={{openToast, closeToast, isToastOpen: content !== null}}>
      {children}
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
    </ToastContext>
  )
}

const styles = StyleSheet.create({
  place: {position: 'absolute', bottom: 120, left: 10, right: 10},
  toast: {
    paddingBottom: TOAST_PADDING,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: theme.colors.zuntoYellow,
  },
})
