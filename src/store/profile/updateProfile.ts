import {files} from '@/platform/files'
import {apiClient} from '../http/client'
import {path} from '../http/path'
import type {Member} from '../members/types'

export interface ProfileChange {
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
export const saveProfileImage = async (localPath: string) => {
  const name = fileNameOf(localPath)
  if (!name) return
  const {data} = await apiClient.get<{url: string}>(path`/users/presignedurl/${name}`)
  const body = await files.read(localPath)
  // A foreign address: neither our headers nor the member's token go there.
  const answer = await fetch(data.url, {method: 'PUT', headers: {'Content-Type': typeOf(name)}, body})
  if (!answer.ok) throw new Error('Error uploading profile picture to presigned url in S3')
}

export const updateProfile = async ({nickName, profileImagePath}: ProfileChange) => {
  const profileImgKey = profileImagePath ? generateProfileImgKey(profileImagePath) : profileImagePath
  if (profileImagePath) await saveProfileImage(profileImagePath)
  const {data} = await apiClient.patch<Member>('/users/profile', {nickName, profileImgKey})
  return data
}
