/*
 * Plays the entrance of a welcome screen. Once triggered, it waits for a delay and then for
 * running interactions to end; after that it mounts the content and fades it in, while the title
 * line shrinks, changes its text and grows again. Until then only the logo and a blank title line
 * are there, and the children aren't mounted.
 */
import {useEffect, useEffectEvent, useState, type PropsWithChildren} from 'react'
import {Animated, Image, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useTranslation} from '@/core/hooks/useTranslation'
import {animateIn, customLayoutAnimation} from '@/design-system/animation'
import {images} from '@/design-system/assets/images'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {runAfterInteractions} from '@/platform/interactions'
import {layoutAnimation} from '@/platform/layoutAnimation'

const LOGO_ANIMATION_DELAY = 650
const {isSmallIPhone, isBeta} = metrics

type AnimatedLogoContainerProps = PropsWithChildren<{
  triggerAnimation: boolean
  onAnimationEndCallback?: () => void
}>

/** A welcome frame: the logo with its title, and the content that fades in at the entrance. */
export const AnimatedLogoContainer = ({
  children,
  triggerAnimation,
  onAnimationEndCallback,
}: AnimatedLogoContainerProps) => {
  const {t} = useTranslation('preOnboarding')
  const [contentFade] = useState(() => new Animated.Value(0))
  // Runs from -1 through 0 to 1, so that one value can both shrink and grow the title.
  const [titleScale] = useState(() => new Animated.Value(-1))
  const [isContentShown, setIsContentShown] = useState(false)
  const [isWelcomeShown, setIsWelcomeShown] = useState(false)

  // As an effect event it sees the latest end callback without being a dependency, so a new
  // callback from the parent doesn't restart the delay.
  const enter = useEffectEvent(() => {
    // Has to come before the state change, whose layout it animates.
    layoutAnimation.animateNext(customLayoutAnimation.easeInEaseOut())
    setIsContentShown(true)
    animateIn(contentFade, {delay: 150})
    // The spring takes the title over on its way: the text changes while the line is small.
    Animated.timing(titleScale, {toValue: 0, duration: 250, useNativeDriver: false}).start(() =>
      setIsWelcomeShown(true),
    )
    // The end callback hangs on the title's animation, not on the content's fade.
    animateIn(titleScale, {delay: 150, callback: onAnimationEndCallback})
  })

  useEffect(() => {
    if (!triggerAnimation) return
    // Empty until the timer has fired. The cleanup therefore handles both stages: it clears a
    // timer still waiting, and cancels a task already queued.
    let task: {cancel: () => void} | undefined
    const timer = setTimeout(() => (task = runAfterInteractions(() => enter())), LOGO_ANIMATION_DELAY)
    return () => {
      clearTimeout(timer)
      task?.cancel()
    }
  }, [triggerAnimation])

  // The scale is the distance from 0: -1 gives 1, -0.5 gives 0.5, 0 gives 0, and 1 gives full size
  // again.
  const scale = titleScale.interpolate({inputRange: [-1, 0, 1], outputRange: [1, 0, 1]})
  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.logoRow}>
        <Image source={images.logo} style={styles.logo} />
        <Animated.View style={{transform: [{scale}]}}>
          {isWelcomeShown ? (
            <Text variant="body0-bold" fontSize={20} mt={13}>
              {t(isBeta ? 'welcomeToZuntoBeta' : 'welcomeToZunto')}
            </Text>
          ) : (
            <Text variant="body0-bold" fontSize={30}>
              {' '}
            </Text>
          )}
        </Animated.View>
      </View>
      {isContentShown && (
        <Animated.View style={[styles.content, {opacity: contentFade}]}>{children}</Animated.View>
      )}
    </SafeAreaView>
  )
}

/**
 * Logo row and content share 95% of the height in both layouts: 10 + 85 on a small iPhone, 20 + 75
 * elsewhere.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: 'white'},
  logoRow: isSmallIPhone
    ? {height: '10%', alignItems: 'center', marginTop: 30, marginBottom: 5}
    : {height: '20%', alignItems: 'center'},
  logo: isSmallIPhone ? {width: 53, height: 35} : {width: 79.5, height: 52.1},
  content: {height: isSmallIPhone ? '85%' : '75%'},
})
