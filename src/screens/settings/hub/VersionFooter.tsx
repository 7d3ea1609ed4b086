/*
 * Shows the app version and, while the feature flag is on, counts taps on it towards the feedback
 * reporter.
 */
import {useEffect, useState} from 'react'
import {Config} from '@/core/config/Config'
import {Text} from '@/design-system/components/Text'
import {useDeveloperOverride} from '@/feedback-reporter/enabling/useDeveloperOverride'
import {appVersion} from '@/platform/appVersion'
import {Pressable} from '@/platform/pressable'
import {updates} from '@/platform/updates'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'

/** The installed version and the update that runs in it. */
const useVersionText = () => {
  const [text, setText] = useState('')
  useEffect(() => {
    // A version 2.1.0 with an update labelled v7 reads 2.1.0:v7, and without an update 2.1.0. If
    // the lookup fails, the text stays empty.
    updates.getRunning().then(
      (update) => setText(update ? `${appVersion}:${update.label}` : appVersion),
      () => {},
    )
  }, [])
  return text
}

/** Ten taps turn the feedback reporter on. */
export const VersionFooter = () => {
  const version = useVersionText()
  const hasReporter = useFeatureFlag('FEEDBACK_REPORTER_FEATURE')
  // The expiry passed on depends on the environment: 0 days in PROD, 999 elsewhere.
  const {increment} = useDeveloperOverride({numDaysToExpire: Config.ENV === 'PROD' ? 0 : 999})
  // The flag only disables the press; the version itself is drawn either way.
  return (
    <Pressable accessibilityRole="text" disabled={!hasReporter} onPress={increment}>
      <Text variant="tiny-bold" color="#000" opacity={0.6} m={15} mt={10}>
        {`App Version: ${version}`}
      </Text>
    </Pressable>
  )
}
