/*
 * Holds back a navigation that would remove the identity screen and asks first. It lets the
 * removal pass when the guard is off, when nobody is signed in, or when the destination carries
 * overrideOnBlur, as the resets in useResetIDVFlow do.
 */
import {useStore} from 'react-redux'
import type {NavigationAction} from '@react-navigation/native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {useBeforeRemove} from '@/navigation/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import type {RootState} from '@/store/types'

interface Removal {
  routes?: {params?: object}[]
  index?: number
  params?: object
}

/** Where the step leads that removes the screen. */
const paramsAhead = ({payload = {}}: NavigationAction): {overrideOnBlur?: boolean} => {
  // With routes in the payload, the one at index counts, or the first if no index is given;
  // otherwise the payload's own params do.
  const {routes, index = 0, params} = payload as Removal
  return (routes ? routes[index]?.params : params) ?? {}
}

/** Asks before what was captured and typed is lost. Whoever is no longer signed in isn't asked. */
export const useLeaveGuard = (isGuarded: boolean) => {
  const {t} = useTranslation('idVerification')
  const {openModal} = useModalSlot()
  const {logoutAndExit} = useIDVExit()
  const store = useStore<RootState>()

  useBeforeRemove(({action, stop}) => {
    // Read from the store at the time of leaving, so a sign-out since the last render counts.
    const isSignedIn = getCurrentUserMemberId(store.getState()) !== ''
    if (!isGuarded || !isSignedIn || paramsAhead(action).overrideOnBlur) return
    // The held action isn't repeated later: confirming calls logoutAndExit instead.
    stop()
    openModal({
      name: t('exitFlowModal.name'),
      component: (
        <ConfirmationModal
          title={t('exitFlowModal.title')}
          body={t('exitFlowModal.body')}
          onSuccess={() => void logoutAndExit()}
        />
      ),
    })
  })
}
