import {createTurns} from '@/core/createTurns'
import {askOutside} from '@/platform/outsideServices'
import {files} from '@/platform/files'
import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {requireRecord} from '../http/shape'
import {onSignOut, watchSignOut} from '../http/tokens'
import {changeInFamily} from '../members/changeInFamily'
import {currentUserState} from '../members/selectors'
import type {Member} from '../members/types'
import {Refusal} from '../orders/fate'
import {freshId, track, type Outcome} from '../requests/serverAction'
import {ErrorModalTypeEnum} from '../requests/types'
import type {AppThunk, RootState} from '../types'

interface ProfileChange {
  /** Absent keeps the present one. */
  nickName?: string
  /** A local picture; null removes the present one, absent keeps it. */
  profileImagePath?: string | null
}

const fileNameOf = (localPath: string) => localPath.split('/').at(-1) || undefined

export const generateProfileImgKey = (localPath: string) => {
  const name = fileNameOf(localPath)
  return name && `/profile-images/${name}`
}

const typeOf = (name: string) => (/\.png$/i.test(name) ? 'image/png' : 'image/jpeg')

/** Uploads a picture to the one-time address that the back end gives for it. */
export const saveProfileImage = async (localPath: string, signal?: AbortSignal) => {
  const name = fileNameOf(localPath)
  if (!name) return
  const {data} = await apiClient.get<{url: string}>(path`/users/presignedurl/${name}`)
  const body = await files.read(localPath)
  const headers = {'Content-Type': typeOf(name)}
  const {ok} = await askOutside(data.url, {method: 'PUT', headers, body, signal})
  if (!ok) throw new Refusal('Error uploading profile picture to presigned url in S3')
}

const sendProfile =
  ({nickName, profileImagePath}: ProfileChange): AppThunk<Promise<Member>> =>
  (dispatch) => {
    const profileImgKey = profileImagePath ? generateProfileImgKey(profileImagePath) : profileImagePath
    const find = (state: RootState) => {
      const member = currentUserState(state)
      const hasPicture = profileImgKey === undefined || (member?.profileImgKey || null) === profileImgKey
      return member && hasPicture && (nickName ?? member.nickName) === member.nickName ? member : undefined
    }
    const send = async () => {
      const {data} = await apiClient.patch('/users/profile', {nickName, profileImgKey})
      return requireRecord<Member>(data, 'memberId')
    }
    return dispatch(changeInFamily({name: 'profile', find}, send))
  }

/** The newest picture that was chosen, or its removal; it ends with the next choice, and with the session. */
let choice = new AbortController()
onSignOut(() => choice.abort())

const chooseAnew = () => {
  choice.abort()
  choice = new AbortController()
  return choice.signal
}

const inTurn = createTurns()

/**
 * Changes the signed-in member's nickname or picture. A picture whose place a newer one has taken changes nothing, and
 * a nickname needn't wait for an upload.
 */
export const updateMemberProfile =
  (change: ProfileChange, requestId = freshId()): AppThunk<Promise<Outcome<void>>> =>
  (dispatch, getState) => {
    const type = 'MEMBERS/UPDATE_PROFILE'
    const {profileImagePath} = change
    const checkSession = watchSignOut()
    const picture = profileImagePath === undefined ? undefined : chooseAnew()
    const getMember = () => currentUserState(getState())
    const end = (payload = getMember()) => void dispatch({type: `${type}_SUCCESS`, requestId, payload})

    const send = async () => {
      if (profileImagePath) await saveProfileImage(profileImagePath, picture)
      // The store hears of it within the turn: the next one sends the nickname along.
      await inTurn(async () => {
        checkSession()
        if (picture?.aborted) end()
        else end(await dispatch(sendProfile({nickName: getMember()?.nickName, ...change})))
      })
    }
    return track(
      dispatch,
      {type, requestId, modal: ErrorModalTypeEnum.GENERIC_ERROR_MODAL},
      () =>
        send().catch((failure) => {
          checkSession()
          if (!picture?.aborted) throw failure
          end()
        }),
      () => false,
    )
  }
