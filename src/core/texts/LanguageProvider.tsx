import type {i18n as I18n} from 'i18next'
import {useSyncExternalStore, type ReactNode} from 'react'
import {I18nextProvider} from 'react-i18next'

type Props = {i18n: I18n; children: ReactNode}

/** Holds everything back until the texts are ready, so no screen is ever drawn without them. */
export const LanguageProvider = ({i18n, ...props}: Props) => {
  const subscribe = (onReady: () => void) => {
    i18n.on('initialized', onReady)
    return () => i18n.off('initialized', onReady)
  }
  const isReady = useSyncExternalStore(subscribe, () => Boolean(i18n.isInitialized))
  return isReady && <I18nextProvider i18n={i18n} {...props} />
}
