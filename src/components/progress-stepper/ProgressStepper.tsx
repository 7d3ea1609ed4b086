import {Animated, StyleSheet, View} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {theme} from '@/design-system/theme/theme'
import {CompletedIconInterpolation} from './animations'
import type {IProgressStepperProps} from './ProgressStepperContext'
import {CIRCLE, useProgressStepperState} from './useProgressStepperState'

/** Numbered stages joined by lines; a completed one becomes a check mark and fills the line after it. */
export const ProgressStepper = ({steps, selectedKey}: IProgressStepperProps) => {
  const {stages, columnWidth, lineWidth, lineLeft} = useProgressStepperState({steps, selectedKey})
  const current = steps.findIndex(({key}) => key === selectedKey)

  return (
    <Box
      flexDirection="row"
      px={20}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={steps[current]?.label}
      aria-valuemin={1}
      aria-valuemax={steps.length}
      aria-valuenow={current + 1}
    >
      {steps.slice(0, -1).map(({key}, index) => (
        <View key={key} style={[styles.track, {width: lineWidth, left: lineLeft(index)}]}>
          <Animated.View
            style={[
              styles.fill,
              {width: lineWidth, left: -lineWidth, transform: [{translateX: stages[key].lineFill}]},
            ]}
          />
        </View>
      ))}
      {steps.map(({key, label}, index) => {
        const {circleScale, opacity} = stages[key]
        return (
          <Animated.View key={key} style={[styles.step, {width: columnWidth, opacity}]}>
            <View>
              <Animated.View style={[styles.completed, CompletedIconInterpolation(circleScale)]}>
                <Svg source="completedGreenCheckMark" width={CIRCLE} height={CIRCLE} />
              </Animated.View>
              <Animated.View style={[styles.circle, {transform: [{scale: circleScale}]}]}>
                <Text variant="body0-bold" fontSize={9} lineHeight={11} textAlign="center">
                  {index + 1}
                </Text>
              </Animated.View>
            </View>
            <Text variant="body0-bold" fontSize={7} lineHeight={12} mt={5} textAlign="center">
              {label}
            </Text>
          </Animated.View>
        )
      })}
    </Box>
  )
}

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    top: CIRCLE / 2 - 1.5,
    height: 3,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: theme.colors.black30,
  },
  fill: {position: 'absolute', top: 0, height: 3, borderRadius: 3, backgroundColor: 'black'},
  step: {alignItems: 'center'},
  completed: {position: 'absolute', zIndex: 1},
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    borderWidth: 2,
    borderColor: theme.colors.black,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
