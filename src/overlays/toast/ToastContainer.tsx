/*
 * Draws the toast that useToast controls and reports its laid-out height back through measure.
 * Opacity and top padding come in as values to animate, so the component keeps no state. Without
 * content just the empty live region stays mounted.
 */
import {Animated, StyleSheet} from 'react-native'
import {theme} from '@/design-system/theme/theme'
import {LiveRegion} from '../LiveRegion'
import {TOAST_PADDING, type useToast} from './useToast'

type ToastContainerProps = Omit<ReturnType<typeof useToast>, 'openToast' | 'closeToast'>

/** The yellow box near the bottom of the screen. It grows upwards. */
export const ToastContainer = ({content, opacity, paddingTop, measure}: ToastContainerProps) => (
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

/**
 * The place is pinned at the bottom and has no top or height, so extra top padding moves the upper
 * edge up.
 */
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
