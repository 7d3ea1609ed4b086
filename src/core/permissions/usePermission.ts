import {useEffect, useState} from 'react'
import {useTranslation} from '@/core/hooks/useTranslation'
import {showAlert} from '@/platform/alert'
import {appState} from '@/platform/appState'
import type {Permission} from '@/platform/permissions'
import {createPermissionRequest, type PermissionOutcome} from './permissionRequest'

/** Names the texts that explain the permission. */
type Explanation = 'useCameraPermission' | 'usePhotoLibraryPermission'

export const usePermission = (permission: Permission, explanation: Explanation) => {
  const {t} = useTranslation(['hooks', 'common'])
  const [outcome, setOutcome] = useState<PermissionOutcome>({isGranted: false, isRequesting: false})
  const [{recheck, request, proceed}] = useState(() =>
    createPermissionRequest({
      permission,
      onChange: setOutcome,
      askForSettings: ({onClose, onOpenSettings}) =>
        showAlert(t(`${explanation}.alert.title`), t(`${explanation}.alert.body`), [
          {text: t('common:close'), onPress: onClose},
          {text: t('common:openSettings'), onPress: onOpenSettings},
        ]),
    }),
  )

  useEffect(() => {
    recheck()
    return appState.subscribe((state) => {
      if (state === 'active') recheck()
    })
  }, [recheck])

  useEffect(() => {
    if (outcome.isRequesting) proceed()
  }, [outcome.isRequesting, proceed])

  return {...outcome, request}
}
