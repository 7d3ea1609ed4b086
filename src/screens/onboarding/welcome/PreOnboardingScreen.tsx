/*
 * Plays the first launch: the welcome art stands for a while, fades out, and the tutorial fades in
 * where it was. Nothing starts until the stored state has been read and the notification request
 * has settled. One opacity value serves both halves, and the tutorial's button marks the user as
 * onboarded.
 */
import {useContext, useEffect, useState} from 'react'
import {Animated, Easing, ScrollView} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {theme} from '@/design-system/theme/theme'
import {OlderAppSwitchContext} from '@/routing/AppSwitchContext'
import {useNativeDriver} from '@/platform/nativeDriver'
import {requestNotificationPermissionIfNotEnabled} from '@/store/session/pushTokens'
import {PreOnboardingSwiper} from './PreOnboardingSwiper'
import {WelcomeScreen} from './WelcomeScreen'

/**
 * Waits, then fades for 500 ms. The art is gone after 3000 + 500 = 3500 ms, and the tutorial is
 * fully there 250 + 500 = 750 ms later.
 */
const fade = (opacity: Animated.Value, toValue: number, wait: number) =>
  Animated.sequence([
    Animated.delay(wait),
    Animated.timing(opacity, {
      toValue,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver,
    }),
  ])

/** The welcome art gives way to the tutorial, which ends the first launch. */
export const PreOnboardingScreen = () => {
  const {isRead, setUserAsOnboarded} = useContext(OlderAppSwitchContext)
  const [isWelcoming, setIsWelcoming] = useState(true)
  // Kept in state so that every render animates the same value.
  const [opacity] = useState(() => new Animated.Value(1))

  useEffect(() => {
    // Until then this may be a phone that was asked long ago.
    if (!isRead) return
    let isShown = true
    let running: Animated.CompositeAnimation | undefined
    const welcome = async () => {
      // A failed request is swallowed, or the welcome art would never give way.
      await requestNotificationPermissionIfNotEnabled().catch(() => undefined)
      // The screen may have gone while the question was open.
      if (!isShown) return
      running = fade(opacity, 0, 3000)
      running.start(({finished}) => {
        // A stopped animation also calls back, with finished false; the tutorial mustn't follow
        // then.
        if (!finished) return
        setIsWelcoming(false)
        // Stored again so that the cleanup stops this second fade, not the first.
        running = fade(opacity, 1, 250)
        running.start()
      })
    }
    void welcome()
    return () => {
      isShown = false
      // All of it: a value alone would begin anew once the wait before it is over.
      running?.stop()
    }
  }, [isRead, opacity])

  return (
    <SafeAreaView
      edges={['left', 'right', 'bottom']}
      style={{flex: 1, backgroundColor: theme.colors.lightGrey}}
    >
      <Animated.View style={{flex: 1, opacity}}>
        {isWelcoming ? (
          <ScrollView contentContainerStyle={{flexGrow: 1}}>
            <SafeAreaView edges={['top']}>
              <WelcomeScreen />
            </SafeAreaView>
          </ScrollView>
        ) : (
          <PreOnboardingSwiper backgroundColor="lightGrey" swiperButtonOnPress={setUserAsOnboarded} />
        )}
      </Animated.View>
    </SafeAreaView>
  )
}
