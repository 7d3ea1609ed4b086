import {ScrollView} from 'react-native'
import {useEffect, useEffectEvent, useRef} from 'react'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {navigate} from '@/routing/navigation'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {appState, type AppStateStatus} from '@/platform/appState'
import {runAfterInteractions} from '@/platform/interactions'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {selectIsSigningIn} from '@/store/members/requestSelectors'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {logoutUser} from '@/store/session/actions'
import {useStorage} from '@/store/storage/useStorage'
import {useBiometric} from '@/screens/session/biometrics/useBiometric'
import {sessionExpiredText} from '@/screens/session/expiry/sessionExpiredText'

export const SESSION_LENGTH_MINUTES = 15

const minutesSince = (time: number) => Math.floor((Date.now() - time) / 60_000)

/** Signs out whoever comes back after a quarter of an hour or more. */
export const useSessionExpire = () => {
  const dispatch = useAppDispatch()
  /** Whoever is just signing in would come in without a password, however much later. */
  const isSomebodyThere = useAppSelector(
    (state) => getCurrentUserMemberId(state) !== '' || selectIsSigningIn(state),
  )
  const {storage} = useStorage()
  const {handleBiometric} = useBiometric('session')
  const {openModal, closeModal} = useModalSlot()
  const leftAt = useRef<number | undefined>(undefined)
  const previous = useRef<AppStateStatus | undefined>(undefined)

  const askToContinue = useEffectEvent(() => {
    navigate('OnboardingStack', {screen: 'SignIn'})
    if (storage.userBiometricOption) return void handleBiometric()
    openModal({
      name: 'Session timed out',
      component: (
        // The card's own margin would leave a gap to the frame that the slot draws.
        <ScrollView style={{margin: -10}}>
          <SuccessCard
            {...sessionExpiredText}
            iconSource="waitlistIcon"
            buttonProps={{label: 'Log In', onPress: () => closeModal()}}
          />
        </ScrollView>
      ),
    })
  })

  const expire = useEffectEvent(async () => {
    await dispatch(logoutUser())
    // The signed-out screens have to be there before one of them can be chosen.
    runAfterInteractions(() => askToContinue())
  })

  const judge = useEffectEvent((state: AppStateStatus) => {
    // Noted at once: the phone may suspend the application during anything that is waited for.
    const wasAway = previous.current !== 'active'
    previous.current = state
    if (state !== 'active') leftAt.current = Date.now()
    else if (
      isSomebodyThere &&
      wasAway &&
      leftAt.current &&
      minutesSince(leftAt.current) >= SESSION_LENGTH_MINUTES
    )
      void expire()
  })

  useEffect(() => {
    previous.current = appState.current()
    return appState.subscribe((state) => judge(state))
  }, [])
}
