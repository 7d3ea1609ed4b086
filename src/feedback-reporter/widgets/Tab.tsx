/*
 * Draws a pressable tab label with a line beneath it that grows and fades in when the tab is
 * selected. One animated value from 0 to 1 drives both the line's opacity and its width.
 */
import {useEffect, useState} from 'react'
import {Animated, TouchableOpacity, type TouchableOpacityProps} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'
import {Line} from './Line'
import {Typography} from './Typography'

interface TabProps extends TouchableOpacityProps {
  label: string
  isSelected?: boolean
}

export const Tab = ({label, isSelected = false, ...touchable}: TabProps) => {
  // Starts at 0 even for a selected tab, so its line grows in on mount. Kept in state so that
  // later renders animate the same value.
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(shown, {toValue: isSelected ? 1 : 0, duration: 300, useNativeDriver}).start()
  }, [shown, isSelected])
  return (
    <TouchableOpacity accessibilityRole="tab" aria-selected={isSelected} {...touchable}>
      <Typography variant="button" color={isSelected ? 'brandSecondary' : 'brandMuted'} px={12} py={1} mb={0}>
        {label}
      </Typography>
      <Line style={{opacity: shown, transform: [{scaleX: shown}]}} />
    </TouchableOpacity>
  )
}
