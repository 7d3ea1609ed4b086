/*
 * Takes an accepted sign-in from the back end's answer to a member who counts as signed in.
 * `loginFlow` stores the tokens, reads the configuration and then the family, and dispatches the
 * success action last. The reads wrapped in `readAtSignIn` give null after eight seconds or on
 * failure, so they can delay a sign-in but not stop it. `checkSession` is made before the first
 * wait and called again after later ones, ahead of the writes that follow them.
 */
import {sentry_tags, setSentryUser, setTag} from '@/core/tracking/breadcrumbs'
import {supportChat} from '@/platform/supportChat'
import {setAddresses} from '../addresses/setters'
import {getAppConfig} from '../appConfig/actions'
import {getFeatureFlags} from '../appConfig/selectors'
import {batch} from '../batch'
import {loadOwnCard} from '../cards/actions'
import {setCards} from '../cards/setters'
import {setToken, watchSignOut} from '../http/tokens'
import {
  getInteracLoadRequests,
  getInteracLoadRequestTemplates,
  getInteracRecipients,
} from '../interac/actions'
import {getMembers} from '../members/actions'
import {checkHasUserOnboardedOnZunto} from '../members/onboarding'
import {normaliseFamily} from '../members/schema'
import {getMemberById} from '../members/selectors'
import {setMembers} from '../members/setters'
import {type Member, UserType} from '../members/types'
import {keptOrders} from '../orders/keptOrders'
import {setPhysicalCards} from '../physicalCards/setters'
import {resetBioAuth, setStorageItem} from '../storage/actions'
import {pluckStorageData} from '../storage/selectors'
import {StorageType} from '../storage/types'
import {getSubscription} from '../subscription/actions'
import type {AppDispatch, AppThunk} from '../types'
import {readAtSignIn} from './readAtSignIn'
import type {LoginResponse} from './types'

/** What the sign-in itself told of the member, for when the family can't be loaded. */
const storeSignedInMember = (dispatch: AppDispatch, user: Member) => {
  const {members, cards, addresses, physicalCards} = normaliseFamily(user)
  dispatch(setCards(cards))
  dispatch(setAddresses(addresses))
  dispatch(setPhysicalCards(physicalCards))
  // Members go last, after the cards and addresses that were nested in them.
  dispatch(setMembers(members))
}

const tellTracking = (memberId: string, sessionId: string, deviceId: string) => {
  setTag(sentry_tags.MEMBER_ID, memberId)
  setTag(sentry_tags.SESSION_ID, sessionId)
  setTag(sentry_tags.SYNC_UNIQUE_ID, deviceId)
  // The tracker's user id is the session's id; the member's id only stands beside it.
  setSentryUser({id: sessionId, memberId})
}

const storeCredentials =
  (memberId: string, accessToken: string, refreshToken: string): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    const written = setToken(accessToken, refreshToken)
    // Dispatched without waiting for the tokens to be written, so that `getSessionMemberId` can
    // tell whose session this is while the sign-in still runs.
    dispatch(setStorageItem({key: StorageType.USER_BIOMETRIC_MEMBER_ID, value: memberId}))
    return written
  }

/** The offer is shown to whoever isn't subscribed, so it has to be known before the home screen. */
const loadSubscriptionForOffer = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  // The flags come with the configuration, so this has to run after `getAppConfig`. Both flags
  // must be on.
  const flags = getFeatureFlags(getState())
  const isOffered = flags?.TAVO_FREE_FOR_LIFE_OFFER_FEATURE && flags.SUBSCRIPTIONS_FEATURE
  // A key that has been deleted is undefined and doesn't count as true, so nothing is loaded then.
  if (isOffered && pluckStorageData(getState()).showFreeForLifeOffer === true)
    return dispatch(getSubscription())
  return undefined
}

/** What doesn't come is asked for again by the home screens. */
const loadFamily =
  (user: Member, checkSession: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Side by side, the four reads take eight seconds at the longest instead of 32. Only the first
    // result decides anything here.
    const [family] = await Promise.all([
      readAtSignIn(() => dispatch(getMembers())),
      readAtSignIn(() => dispatch(getInteracRecipients())),
      readAtSignIn(() => dispatch(getInteracLoadRequests())),
      readAtSignIn(() => dispatch(getInteracLoadRequestTemplates())),
    ])
    // The wait above may have outlasted the session, and what follows writes member data.
    checkSession()
    // Without this a member would seem to have no card, and a second one would be made.
    if (!family?.ok || !getMemberById(getState(), user.memberId))
      batch(() => storeSignedInMember(dispatch, user))
  }

/** What every successful sign-in runs; the member counts as signed in when it ends. */
export const loginFlow =
  (response: LoginResponse, deviceId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {user, accessToken, refreshToken, sessionId, intercomHash, isFirstHomeScreenLogin} = response
    const {memberId, registrationStatus, userType} = user
    // What still runs must not bring an ended session back.
    const checkSession = watchSignOut()
    void keptOrders.forgetOld()

    // This has to come before `storeCredentials`, which writes the new id under the same key.
    // Afterwards the two would be equal, and the last member's biometric option would stay.
    if (memberId !== pluckStorageData(getState()).userBiometricMemberId) dispatch(resetBioAuth())
    tellTracking(memberId, sessionId, deviceId)
    if (userType === UserType.Parent) void supportChat.register({userId: memberId, hash: intercomHash})
    // If either token is missing, neither the tokens nor the member's id is stored.
    if (accessToken && refreshToken) await dispatch(storeCredentials(memberId, accessToken, refreshToken))
    await readAtSignIn(() => dispatch(getAppConfig()))
    await readAtSignIn(() => dispatch(loadSubscriptionForOffer()))
    checkSession()

    const type = 'CURRENT_USER/LOGIN_USER_SUCCESS'
    // A member who hasn't finished onboarding gets no family or card read: the members from the
    // answer are stored and the sign-in ends here.
    if (!checkHasUserOnboardedOnZunto(registrationStatus, userType)) {
      batch(() => {
        dispatch(setMembers(normaliseFamily(user).members))
        dispatch({type, payload: {memberId, userType}})
      })
      return
    }
    await dispatch(loadFamily(user, checkSession))
    await dispatch(loadOwnCard(user))
    // Loading the card was another wait, so the session is looked at once more before the member
    // counts as signed in.
    checkSession()
    dispatch({type, payload: {memberId, isFirstHomeScreenLogin, userType}})
  }
