/*
 * Lays out a row of two side slots with a heading between them, above a bottom border. A slot
 * holds either a component of the caller's or a button with a text label, which falls back to
 * "Clear" on the left and "Close" on the right.
 */
import type {ReactNode} from 'react'
import {TouchableOpacity, View, type ViewProps} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from './Typography'

interface HeaderSlot {
  label?: string
  onPress?: () => void
  /** Stands in place of the label. */
  component?: ReactNode
}

export interface ModalHeaderProps extends ViewProps {
  left?: HeaderSlot
  right?: HeaderSlot
  heading?: string
}

const slot = {paddingVertical: 16, paddingHorizontal: 8, justifyContent: 'center'} as const

const SideSlot = ({
  content,
  label,
  textAlign,
}: {
  content?: HeaderSlot
  label: string
  textAlign: 'left' | 'right'
}) => {
  // An absent slot still draws an empty View, so the widths stay at 1:3:1 and the heading keeps
  // its place. With a component, the slot's onPress and label go unused: the component handles its
  // own presses.
  if (!content || content.component) return <View style={[slot, {flex: 1}]}>{content?.component}</View>
  return (
    <TouchableOpacity accessibilityRole="button" onPress={content.onPress} style={[slot, {flex: 1}]}>
      <Typography variant="body2" textAlign={textAlign} mb={0} numberOfLines={1}>
        {content.label ?? label}
      </Typography>
    </TouchableOpacity>
  )
}

export const ModalHeader = ({left, right, heading, style, ...row}: ModalHeaderProps) => (
  <View
    {...row}
    style={[
      {flexDirection: 'row', borderBottomWidth: 2, borderBottomColor: useTheme().colors.brandSecondary},
      style,
    ]}
  >
    <SideSlot content={left} label="Clear" textAlign="left" />
    <View style={[slot, {flex: 3}]}>
      <Typography role="heading" textAlign="center" mb={0}>
        {heading}
      </Typography>
    </View>
    <SideSlot content={right} label="Close" textAlign="right" />
  </View>
)
