/*
 * Shows a header that opens and closes the content below it. A press requests a layout animation,
 * reports the new state to onChange and then sets it; the effect that follows the state turns the
 * arrow over the same 200 milliseconds. The children are mounted only while open, so state they
 * hold themselves is lost on closing. The bottom border and margin move from the header to the
 * content when it opens.
 */
import {Animated, LayoutAnimation, TouchableOpacity, View} from 'react-native'
import {useEffect, useState, type ReactNode} from 'react'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {useNativeDriver} from '@/platform/nativeDriver'
import {lighten} from '../theme/lighten'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from './Typography'

const DURATION = 200

/**
 * The inner function returns nothing, which lets the effect below pass its result on without React
 * taking it for a clean-up.
 */
const animateTo = (toValue: number) => (value: Animated.Value) =>
  Animated.timing(value, {toValue, duration: DURATION, useNativeDriver}).start()

const animateIn = animateTo(1)
const animateOut = animateTo(0)

/** Half a turn from closed to open. */
const interpolateRotation = (value: Animated.Value) => ({
  transform: [{rotate: value.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']})}],
})

const customLayoutAnimation = LayoutAnimation.create(
  DURATION,
  LayoutAnimation.Types.easeInEaseOut,
  LayoutAnimation.Properties.opacity,
)

interface CollapsibleViewProps {
  label: string
  children?: ReactNode
  onChange?: (isOpen: boolean) => void
}

export const CollapsibleView = ({label, children, onChange}: CollapsibleViewProps) => {
  const {colors} = useTheme()
  const [isOpen, setOpen] = useState(false)
  // The initialiser runs once, so one value lasts through all renders and a reversed turn
  // continues from where the arrow stands.
  const [arrow] = useState(() => new Animated.Value(0))
  // On mount this animates from 0 to 0, which shows nothing.
  useEffect(() => (isOpen ? animateIn : animateOut)(arrow), [isOpen, arrow])
  const shade = lighten(colors.lightenLevels.lvl2, colors.brandPrimary)
  return (
    <View style={{width: '100%', backgroundColor: colors.brandPrimary}}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => {
          // Has to come before setOpen, because a layout animation applies to the next layout.
          layoutAnimation.animateNext(customLayoutAnimation)
          // isOpen still holds the old state here, so its opposite is the state to come.
          onChange?.(!isOpen)
          setOpen(!isOpen)
        }}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          paddingTop: 8,
          paddingBottom: 4,
          paddingHorizontal: 16,
          borderColor: colors.brandSecondary,
          borderTopWidth: 1,
          borderBottomWidth: isOpen ? 0 : 1,
          marginBottom: isOpen ? 0 : 8,
          backgroundColor: isOpen ? shade : colors.brandPrimary,
        }}
      >
        <View style={{flex: 4}}>
          <Typography>{label}</Typography>
        </View>
        <View style={{flex: 1, alignItems: 'flex-end'}}>
          <Animated.View aria-hidden style={interpolateRotation(arrow)}>
            <Typography variant="h5" m={0} fontSize={20} lineHeight={20}>
              V
            </Typography>
          </Animated.View>
        </View>
      </TouchableOpacity>
      {isOpen && (
        <View
          style={{
            paddingTop: 8,
            marginBottom: 8,
            borderBottomWidth: 1,
            borderBottomColor: colors.brandSecondary,
            backgroundColor: shade,
          }}
        >
          {children}
        </View>
      )}
    </View>
  )
}
