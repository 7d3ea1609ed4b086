/*
 * Runs the document flow as a StepFlow and asks before the parent leaves it midway. The screen
 * holds the verification path, which a step sets through the shared props and from which the steps
 * are derived, and the page number that StepFlow reports back. The page number decides whether the
 * guard is on. A guarded removal is stopped and a modal opens; confirming it logs out and exits.
 */
import {useStore} from 'react-redux'
import type {NavigationAction} from '@react-navigation/native'
import {useState} from 'react'
import {StepFlow} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {useTranslation} from '@/core/hooks/useTranslation'
import {useBeforeRemove} from '@/routing/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useClosedWithPage} from '@/overlays/modal-slot/useClosedWithPage'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import type {RootState} from '@/store/types'
import {useComponentData} from './useComponentData'

interface Removal {
  routes?: {params?: object}[]
  index?: number
  params?: object
}

/** Where the step leads that removes the screen. */
const paramsAhead = ({payload = {}}: NavigationAction): {overrideOnBlur?: boolean} => {
  // A reset carries a list of routes and an index, other actions carry params directly. With two
  // routes and index 1 the second route's params count; without an index the first route's do.
  const {routes, index = 0, params} = payload as Removal
  return (routes ? routes[index]?.params : params) ?? {}
}

/** Asks before what was captured and typed is lost. Whoever is no longer signed in isn't asked. */
const useLeaveGuard = (isGuarded: boolean) => {
  const {t} = useTranslation('idVerification')
  const {openModal} = useModalSlot()
  const {logoutAndExit} = useIDVExit()
  const store = useStore<RootState>()
  useClosedWithPage(t('exitFlowModal.name'), isGuarded)

  useBeforeRemove(({action, stop}) => {
    // Read from the store at the moment of removal, so a sign-out just before counts even if this
    // screen hasn't rendered since.
    const isSignedIn = getCurrentUserMemberId(store.getState()) !== ''
    // Returning without stop() lets the screen go. A route ahead with overrideOnBlur set gets past
    // the question this way.
    if (!isGuarded || !isSignedIn || paramsAhead(action).overrideOnBlur) return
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

/** A parent proves who they are with a document and a selfie, and becomes a customer. */
export const IDVerificationScreen = () => {
  const {t} = useTranslation('idVerification')
  const [verificationPath, setVerificationPath] = useState('')
  const [pageNumber, setPageNumber] = useState(0)
  const {componentData} = useComponentData(verificationPath)
  // Off on the first page and on the last. With five steps the guard holds on pages 1 to 3,
  // counted from 0.
  useLeaveGuard(pageNumber > 0 && pageNumber < componentData.length - 1)

  return (
    <StepFlow
      title={t('headerTitle')}
      steps={componentData}
      shared={{verificationPath, setVerificationPath}}
      Header={TitleHeader}
      progressStepper={{
        selectedKey: 'scan',
        steps: [
          {key: 'scan', label: t('progressSteps.scan')},
          {key: 'selfie', label: t('progressSteps.selfie')},
          {key: 'about', label: t('progressSteps.about')},
        ],
      }}
      leavesByBackButton
      onPage={setPageNumber}
    />
  )
}
