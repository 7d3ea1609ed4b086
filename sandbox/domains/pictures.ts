/*
 * Takes in a picture in two steps: a ticket is tied to a storage key first, then the bytes that
 * come with the ticket are kept under that key.
 */
import {randomUUID} from 'node:crypto'
import type {World} from '../worlds/World'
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
  // Comes before the ticket is deleted, so an empty upload doesn't use it up.
  if (bytes.length === 0) return refuse({message: 'The picture is empty.'}, 400)
  world.uploads.delete(ticket)
  world.pictures.set(key, bytes)
}

export const findPicture = (world: World, key: string): Buffer =>
  world.pictures.get(key) ?? notFound('picture')
