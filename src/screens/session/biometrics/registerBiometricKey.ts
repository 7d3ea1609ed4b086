import {biometrics} from '@/platform/biometrics'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {saveBiometricKey} from '@/store/session/actions'
import {deleteStorageItem} from '@/store/storage/actions'
import {StorageType} from '@/store/storage/types'
import type {AppThunk} from '@/store/types'

/** On iPhones the biometrics of this moment become those that a later change is judged against. */
export const createBiometricKeys = async () => {
  const publicKey = await biometrics.createKeys()
  void biometrics.saveEnrolment().catch(() => undefined)
  return publicKey
}

/** A device whose key the back end refused could never sign in with it: it doesn't count as enrolled. */
export const registerBiometricKey =
  (publicKey: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const {ok} = await dispatch(saveBiometricKey(publicKey))
    if (!ok) dispatch(deleteStorageItem({key: StorageType.USER_BIOMETRIC_OPTION}))
  }

/** Done after the next sign-in, and only for the member who asked for it. */
export const reenrolBiometrics =
  (memberId?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!memberId || getCurrentUserMemberId(getState()) !== memberId) return
    await dispatch(registerBiometricKey(await createBiometricKeys()))
  }
