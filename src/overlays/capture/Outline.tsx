/*
 * Draws the frame over the camera's picture, darkens what lies around it and lets touches through.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {colors} from '@/design-system/theme/colors'
import type {CaptureLayout} from './layout'
import type {CaptureProgress} from './useCapture'

interface OutlineProps {
  layout: CaptureLayout
  isRound: boolean
  progress: CaptureProgress
  /** Stands as the document is held. */
  children: ReactNode
}

const COLORS: Record<CaptureProgress, string> = {
  searching: colors.white,
  holdStill: colors.zuntoYellow,
  done: colors.successGreen,
}

/** Wide enough to darken all of the screen around the outline. */
const SHADE = 1000

export const Outline = ({layout: {outline, isTurned}, isRound, progress, children}: OutlineProps) => {
  // A face's outline is square, so half its width makes a circle. The shade adds its border's 1000
  // to this radius, which leaves the same corner on the border's inner edge.
  const corner = isRound ? outline.width / 2 : 14
  // A turned outline of 343 by 544 is laid out as 544 by 343; the rotation brings it back over the
  // picture, with the words lying sideways.
  const upright = isTurned ? {width: outline.height, height: outline.width} : outline
  return (
    <View pointerEvents="none" style={[styles.place, upright, isTurned && {transform: [{rotate: '90deg'}]}]}>
      <View style={[styles.shade, {borderRadius: SHADE + corner}]} />
      <View style={[styles.line, {borderRadius: corner, borderColor: COLORS[progress]}]} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  place: {position: 'absolute'},
  shade: {
    position: 'absolute',
    top: -SHADE,
    bottom: -SHADE,
    left: -SHADE,
    right: -SHADE,
    borderWidth: SHADE,
    borderColor: 'rgba(20, 22, 26, 0.72)',
  },
  line: {...StyleSheet.absoluteFill, borderWidth: 3},
})
