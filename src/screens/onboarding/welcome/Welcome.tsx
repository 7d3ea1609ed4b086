/*
 * Greets a signed-out visitor with the welcome art and three ways on: a parent's account, a
 * child's account, or the login. The art scrolls while the buttons stay put below it. The login
 * line changes its behaviour with the screen reader, which a small hook follows for as long as the
 * line is mounted.
 */
import {useEffect, useState} from 'react'
import {AccessibilityInfo, Platform, ScrollView} from 'react-native'
import {Trans} from 'react-i18next'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {LinkText} from '@/overlays/route-modal-contents/LinkText'
import {useAttModal} from '@/screens/session/tracking-consent/useAttModal'
import {WelcomeScreen} from './WelcomeScreen'

/** Whether a screen reader is on. */
const useScreenReader = () => {
  // Off until the platform answers, and it stays off if the question fails.
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    // The listener below reports only changes, so the present state has to be asked for once.
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => {})
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn)
    // Without this the listener would outlive the line.
    return () => subscription.remove()
  }, [])
  return isOn
}

/**
 * Shared by the line and its link, so both lead to the same place.
 */
const logIn = () => navigate('SignIn')

/**
 * Its underlined words are a link. A phone's screen reader can't reach into a text, so there the whole line is
 * one while it is on; a browser's can, and a page never learns of it.
 */
const LoginLine = () => {
  const {t} = useTranslation('welcome')
  const isReaderOn = useScreenReader()
  const accessibilityLabel = t('accessibilityLabels.loginCTA')
  // In a browser this is false, and spreading false adds no props. On a phone the line takes a
  // press only while the reader is on; otherwise just the underlined words do.
  const whole = Platform.OS !== 'web' && {
    accessible: true,
    accessibilityRole: 'link' as const,
    accessibilityLabel,
    onPress: isReaderOn ? logIn : undefined,
  }
  // LoginLink must match the tag's name in the translation, or the words lose their link.
  return (
    <Text variant="body1-bold" textAlign="center" {...whole}>
      <Trans
        ns="welcome"
        i18nKey="loginCTA"
        components={{
          LoginLink: (
            <LinkText
              variant="body1-bold"
              textDecoration="underline"
              accessibilityLabel={accessibilityLabel}
              onPress={logIn}
            />
          ),
        }}
      />
    </Text>
  )
}

export const Welcome = () => {
  const {t} = useTranslation('welcome')
  // Called for its effect alone; nothing it returns is used.
  useAttModal()
  // flexGrow lets the art sit in the middle when there is room to spare and scroll when there
  // isn't.
  return (
    <SafeAreaView style={{flex: 1}}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{flexGrow: 1, justifyContent: 'center'}}
      >
        <WelcomeScreen />
      </ScrollView>
      <Box p={20} gap={20}>
        <ZuntoButton
          label={t('createParentAccountCTA')}
          accessibilityLabel={t('accessibilityLabels.createParentAccountCTA')}
          onPress={() => navigate('ParentPreOnboarding')}
        />
        <ZuntoButton
          label={t('createChildAccountCTA')}
          accessibilityLabel={t('accessibilityLabels.createChildAccountCTA')}
          onPress={() => navigate('ChildSignUpStackNavigator', {screen: 'ChildSignUp'})}
        />
        <LoginLine />
      </Box>
    </SafeAreaView>
  )
}
