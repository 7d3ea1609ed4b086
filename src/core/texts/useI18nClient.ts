import {useEffect} from 'react'
import {appState} from '@/platform/appState'
import {findBestLanguage, i18n, startI18n} from './i18nClient'

const followPhoneLanguage = () => {
  const language = findBestLanguage()
  if (language && language !== i18n.language) i18n.changeLanguage(language)
}

/** Sets the texts up after a root's first draw and keeps to the language of the phone. */
export const useI18nClient = () => {
  useEffect(() => {
    startI18n()
    return appState.subscribe(followPhoneLanguage)
  }, [])
  return i18n
}
