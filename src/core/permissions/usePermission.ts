import {Platform} from 'react-native'
import {useEffect, useState} from 'react'
import {showAlert} from '@/platform/alert'
import {appState} from '@/platform/appState'
import {links} from '@/platform/links'
import {permissions, type Permission, type PermissionStatus} from '@/platform/permissions'
import {useTranslation} from '../hooks/useTranslation'

type PermissionOutcome = {isGranted: boolean; isRequesting: boolean}

type Options = {
  permission: Permission
  /** Explains the permission and offers the way to the system settings. */
  askForSettings: (answers: {onClose: () => void; onOpenSettings: () => void}) => void
  onChange: (outcome: PermissionOutcome) => void
}

/**
 * One screen's dealings with one permission. What a person changes in the system settings is only
 * learnt by looking again when the application is back in front.
 */
const createPermissionRequest = ({permission, askForSettings, onChange}: Options) => {
  let status: PermissionStatus = 'unavailable'
  let firstLook: Promise<void> | undefined
  let question: 'none' | 'prompt' | 'settings' = 'none'
  let isGranted = false
  let pending: {outcome: Promise<boolean>; settle: (isGranted: boolean) => void} | undefined

  const finish = (granted: boolean) => {
    isGranted = granted
    pending?.settle(granted)
    pending = undefined
    onChange({isGranted, isRequesting: false})
  }

  const learn = (now: PermissionStatus, before: PermissionStatus) => {
    const isNews = now !== status
    status = now
    if (now === before) {
      if (now === 'granted' || question === 'none') finish(now === 'granted')
    } else if (isNews && pending) {
      if (now === 'granted') finish(true)
      // Android reads so after any refusal, so it is no reason to ask once more.
      else if (now === 'requestable') finish(false)
      else sendToSettings()
    }
  }

  /** Whoever is quick asks before its end, and waits for it. */
  const lookFirst = () => {
    firstLook ??= permissions.check(permission).then((now) => void (status = now))
    return firstLook
  }

  const recheck = async () => {
    await lookFirst()
    if (question === 'prompt') return
    const before = status
    learn(await permissions.check(permission), before)
  }

  const prompt = async () => {
    const before = status
    question = 'prompt'
    const answer = await permissions.request(permission).catch(() => before)
    question = 'none'
    learn(answer, before)
  }

  const sendToSettings = () => {
    question = 'settings'
    askForSettings({
      onClose: () => {
        question = 'none'
        finish(false)
      },
      onOpenSettings: async () => {
        question = 'none'
        await links.openSettings()
        // A page can't open any settings, so there is no return to wait for.
        if (Platform.OS === 'web') recheck()
      },
    })
  }

  const request = () => {
    if (pending) return pending.outcome

    let settle = (_isGranted: boolean) => {}
    const outcome = new Promise<boolean>((resolve) => (settle = resolve))
    pending = {outcome, settle}
    onChange({isGranted, isRequesting: true})
    return outcome
  }

  /** Comes after the screen has drawn itself as requesting, because screens act when that ends. */
  const proceed = async () => {
    await lookFirst()
    if (status === 'requestable') prompt()
    else if (status === 'blocked' || status === 'limited') sendToSettings()
    else finish(status === 'granted')
  }

  return {lookFirst, recheck, request, proceed}
}

/** Names the texts that explain the permission. */
type Explanation = 'useCameraPermission' | 'usePhotoLibraryPermission'

export const usePermission = (permission: Permission, explanation: Explanation) => {
  const {t} = useTranslation(['hooks', 'common'])
  const [outcome, setOutcome] = useState<PermissionOutcome>({isGranted: false, isRequesting: false})
  const [{lookFirst, recheck, request, proceed}] = useState(() =>
    createPermissionRequest({
      permission,
      onChange: setOutcome,
      askForSettings: ({onClose, onOpenSettings}) =>
        showAlert(t(`${explanation}.alert.title`), t(`${explanation}.alert.body`), [
          {text: t('common:close'), style: 'cancel', onPress: onClose},
          {text: t('common:openSettings'), onPress: onOpenSettings},
        ]),
    }),
  )

  useEffect(() => {
    void lookFirst()
    return appState.subscribe((state) => {
      if (state === 'active') recheck()
    })
  }, [lookFirst, recheck])

  useEffect(() => {
    if (outcome.isRequesting) proceed()
  }, [outcome.isRequesting, proceed])

  return {...outcome, request}
}
