/*
 * Opens and closes a body below a centred label. One press sets two animations going: the layout
 * animation moves the rows and fades the body, while a spring turns the arrow after isOpen has
 * changed. The body is mounted only while the section is open, so state kept inside it is lost on
 * closing.
 */
import {useEffect, useState, type ReactNode} from 'react'
import {Animated, LayoutAnimation, StyleSheet, type LayoutAnimationConfig} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {useNativeDriver} from '@/platform/nativeDriver'
import {SvgBox} from '../atoms/SvgBox'

/**
 * Shared by the three phases below, which add their own times.
 */
const fade = {type: LayoutAnimation.Types.easeInEaseOut, property: LayoutAnimation.Properties.opacity}

/** The body fades in once the rows around it have made room, and out before they close up. */
const customLayoutAnimation: LayoutAnimationConfig = {
  duration: 150,
  create: {...fade, delay: 150},
  update: {...fade, duration: 150},
  delete: {...fade, duration: 50},
}

/**
 * From rest the arrow doesn't swing past its goal although clamping is off: the damping of 100 is
 * far above the critical 2 × √(200 × 0.5) = 20.
 */
const turnTo = (value: Animated.Value, toValue: number) =>
  Animated.spring(value, {
    toValue,
    stiffness: 200,
    mass: 0.5,
    damping: 100,
    overshootClamping: false,
    restSpeedThreshold: 0.001,
    restDisplacementThreshold: 0.001,
    useNativeDriver,
  })

interface CollapsibleSectionAnimatedProps {
  label: ReactNode
  children?: ReactNode
  onChanged?: (isOpen: boolean) => void
}

/** A centred label with an arrow; a press on either opens what stands below. */
export const CollapsibleSectionAnimated = ({label, children, onChanged}: CollapsibleSectionAnimatedProps) => {
  const [isOpen, setOpen] = useState(false)
  // Made once and kept, so redraws don't set the arrow back.
  const [arrow] = useState(() => new Animated.Value(0))

  useEffect(() => {
    // A second press during the turn starts a new spring on the same value, which goes on from
    // where the arrow stands.
    turnTo(arrow, isOpen ? 90 : 0).start()
  }, [isOpen, arrow])

  const toggle = () => {
    // Has to come before setOpen, since it applies to the next change of layout.
    layoutAnimation.animateNext(customLayoutAnimation)
    onChanged?.(!isOpen)
    setOpen(!isOpen)
  }

  // The value runs only from 0 to 90, half of the input range: 0 gives 90deg when closed, 90 gives
  // 0deg when open.
  const rotate = arrow.interpolate({inputRange: [0, 180], outputRange: ['90deg', '-90deg']})

  return (
    <Box backgroundColor={isOpen ? 'grey' : 'white'} p={10} pb={5} mt={10}>
      <Box flexDirection="row" justifyContent="center" width="100%">
        <TouchableBox
          aria-expanded={isOpen}
          hitSlop={8}
          ml={8}
          flexDirection="row"
          alignItems="center"
          onPress={toggle}
        >
          <Box mr={13}>{label}</Box>
          <Animated.View style={[styles.arrow, {transform: [{rotate}]}]}>
            <SvgBox source="arrowRightTriangle" />
          </Animated.View>
        </TouchableBox>
      </Box>
      {isOpen ? <Box mt={15}>{children}</Box> : null}
    </Box>
  )
}

const styles = StyleSheet.create({arrow: {alignItems: 'center', justifyContent: 'center'}})
