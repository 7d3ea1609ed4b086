import {randomUUID} from 'node:crypto'
import type {World} from '../worlds/World'
import {optionalText, type Input} from './input'
import type {Member} from './members'
import {notFound, refuse} from './Refusal'

/** Gives the one-time ticket under which the file may be sent. */
export const announcePicture = (world: World, fileName: string): string => {
  const ticket = randomUUID()
  world.uploads.set(ticket, `/profile-images/${fileName}`)
  return ticket
}

export const receivePicture = (world: World, ticket: string, bytes: Buffer) => {
  const key = world.uploads.get(ticket)
  if (!key) return refuse({message: 'This address has been used.'}, 403)
  if (bytes.length === 0) return refuse({message: 'The picture is empty.'}, 400)
  world.uploads.delete(ticket)
  world.pictures.set(key, bytes)
}

export const findPicture = (world: World, key: string): Buffer =>
  world.pictures.get(key) ?? notFound('picture')

/** An absent field stays as it is; null takes the picture away. */
export const changeProfile = (world: World, member: Member, input: Input): Member => {
  const key = optionalText(input, 'profileImgKey')
  if (key && !world.pictures.has(key)) return refuse({message: 'This picture was never sent.'})
  if (input.profileImgKey !== undefined) member.profileImgKey = key
  if (input.nickName !== undefined) member.nickName = optionalText(input, 'nickName')
  return member
}
