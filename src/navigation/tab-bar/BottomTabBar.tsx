/*
 * Draws the bottom tab bar: a row of pressable tabs, and a circle behind the focused one. The
 * navigator's state.index drives both the tint of the icons and the place of the circle.
 * circlePosition and tabWidth get the same bar width and number of tabs, so the circle meets the
 * tabs where the row lays them out. A press goes out as an event first; if it navigates, the new
 * index comes back through state and starts the spring.
 */
import {Pressable, StyleSheet, Animated, View} from 'react-native'
import {useEffect, useState} from 'react'
import type {BottomTabBarProps} from '@react-navigation/bottom-tabs'
import {TAB_BAR_HEIGHT} from '@/components/header/geometry'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {theme} from '@/design-system/theme/theme'
import {motion} from '@/platform/motion'
import {useNativeDriver} from '@/platform/nativeDriver'
import {
  TAB_CONTAINER_HEIGHT,
  BAR_PADDING,
  circlePosition,
  FOCUSED_YELLOW_CIRCLE_SIZE,
  tabWidth,
} from './circlePosition'
import type {TabBarLabel} from './tabBarLabels'

interface TabProps {
  width: number
  label: string
  isFocused: boolean
  onPress: () => void
  onLongPress: () => void
}

const Tab = ({width, label, isFocused, onPress, onLongPress}: TabProps) => {
  const icon = getTabIcon(label)
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={isFocused}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.tab, {width}]}
    >
      {icon ? (
        <Svg
          source={icon}
          width={24}
          height={24}
          tintColor={isFocused ? theme.colors.black : theme.colors.childActionDisabled}
        />
      ) : null}
      {/* A phone cuts off what reaches beyond the text's own box; the padding makes room for it. */}
      <Text fontFamily="bold" fontSize={10} lineHeight={10} color="black" mt={8} py={2} mb={-2}>
        {label}
      </Text>
    </Pressable>
  )
}

/**
 * The satisfies clause makes a label without an icon a type error.
 */
const icons = {
  Home: 'IconHomeTab',
  Wallet: 'IconWalletTab',
  Spend: 'IconSpendTab',
  Earn: 'IconEarnTab',
  Play: 'IconPlayTab',
} as const satisfies Record<TabBarLabel, string>

const getTabIcon = (label: string) => {
  // Asks for own keys, so that a label such as "toString" doesn't find an inherited member.
  if (Object.hasOwn(icons, label)) return icons[label as TabBarLabel]
  console.error('Unknown Tab Selected, unable to retrieve tab icon.')
  return undefined
}

/**
 * Damping is 15 / (2 * sqrt(200 * 0.5)) = 0.75 of the critical value, so the circle runs slightly
 * past its tab and returns. The thresholds are in tabs, not pixels, since the animated value is an
 * index.
 */
const spring = {
  stiffness: 200,
  mass: 0.5,
  damping: 15,
  overshootClamping: false,
  restSpeedThreshold: 0.001,
  restDisplacementThreshold: 0.001,
  useNativeDriver,
}

/** A circle springs from tab to tab, behind the icon of the one that is shown. */
export const BottomTabBar = ({state, descriptors, navigation}: BottomTabBarProps) => {
  const barWidth = useScreenWidth()
  const {start, step} = circlePosition(barWidth, state.routes.length)
  // Holds an index, with fractions on the way between two tabs. A change of the bar's width
  // therefore moves the circle at once, without a spring.
  const [focus] = useState(() => new Animated.Value(state.index))

  useEffect(() => {
    if (motion.isReduced()) focus.setValue(state.index)
    else Animated.spring(focus, {...spring, toValue: state.index}).start()
  }, [focus, state.index])

  // With five tabs on a bar 375 wide, start is 27.5 and step 70.5: the third tab (index 2) gives 2
  // * 70.5 + 27.5 = 168.5.
  const translateX = Animated.add(Animated.multiply(focus, step), start)

  return (
    <View style={styles.bar} accessibilityRole="tablist">
      <Animated.View style={[styles.circle, {transform: [{translateX}]}]} />
      {state.routes.map(({key, name}, index) => {
        const isFocused = state.index === index
        const press = () => {
          // Emitted for the focused tab too, so listeners hear repeated presses; a listener can
          // also prevent the navigation.
          const event = navigation.emit({type: 'tabPress', target: key, canPreventDefault: true})
          if (!isFocused && !event.defaultPrevented) navigation.navigate(name)
        }
        return (
          <Tab
            key={key}
            width={tabWidth(barWidth, state.routes.length)}
            label={String(descriptors[key].options.tabBarLabel)}
            isFocused={isFocused}
            onPress={press}
            onLongPress={() => navigation.emit({type: 'tabLongPress', target: key})}
          />
        )
      })}
    </View>
  )
}

/**
 * The circle is out of the row's flow with left at 0, so the translation alone places it. The
 * start value already includes the bar's padding. The row's space-evenly must stay in step with
 * circlePosition, which reckons with one gap more than there are tabs.
 */
const styles = StyleSheet.create({
  tab: {
    height: TAB_CONTAINER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: {
    height: TAB_BAR_HEIGHT,
    paddingTop: 13,
    paddingHorizontal: BAR_PADDING,
    paddingBottom: BAR_PADDING,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    backgroundColor: theme.colors.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  circle: {
    position: 'absolute',
    top: 16,
    left: 0,
    width: FOCUSED_YELLOW_CIRCLE_SIZE,
    height: FOCUSED_YELLOW_CIRCLE_SIZE,
    borderRadius: FOCUSED_YELLOW_CIRCLE_SIZE / 2,
    backgroundColor: theme.colors.zuntoYellow,
  },
})
