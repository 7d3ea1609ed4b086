import {useEffect, useState} from 'react'
import {appStateStatusInitialState} from './DeviceDataContext'
import {appState} from '@/platform/appState'

/** "active" until the platform reports a change, whatever its state at the start. */
export const useAppState = () => {
  const [status, setStatus] = useState(appStateStatusInitialState)
  useEffect(() => appState.subscribe(setStatus), [])
  return status
}
