import {useEffect} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {LanguageProvider} from '@/core/texts/LanguageProvider'
import {useI18nClient} from '@/core/texts/useI18nClient'
import {splash} from '@/platform/splash'
import {withCodePush} from '../updates/withCodePush'
import {OutdatedAppScreen} from './OutdatedAppScreen'

/** Started in place of the application: no store and no navigation, so there is no way past its one screen. */
export const OutdatedAppRoot = withCodePush(() => {
  const i18n = useI18nClient()
  useEffect(() => void splash.hide(550), [])
  return (
    <LanguageProvider i18n={i18n}>
      <SafeAreaProvider>
        <OutdatedAppScreen />
      </SafeAreaProvider>
    </LanguageProvider>
  )
})
