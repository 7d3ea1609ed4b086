import {useSyncExternalStore} from 'react'
import {appState} from '.'

const isActive = () => appState.current() === 'active'

/** Whether the application is in front: what is secret must go before the system takes its picture. */
export const useIsAppActive = () => useSyncExternalStore(appState.subscribe, isActive, isActive)
