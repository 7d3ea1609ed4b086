import {useEffect, useEffectEvent} from 'react'
import {Platform} from 'react-native'
import {useModal} from '../route-modal/useModal'
import {AppTrackingTransparencyModal} from './AppTrackingTransparencyModal'
import {permissions} from '@/platform/permissions'

/** On an iPhone that was never asked for tracking, explains it once the screen is there. */
export const useAttModal = () => {
  const {openModal, closeModal} = useModal({name: 'App Tracking Transparency'})
  const explain = useEffectEvent(async () => {
    const status = await permissions.check('appTracking').catch(() => undefined)
    if (status === 'requestable') {
      openModal({component: <AppTrackingTransparencyModal onClose={closeModal} />})
    }
  })
  useEffect(() => {
    if (Platform.OS === 'ios') explain()
  }, [])
}
