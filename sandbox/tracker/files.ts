import type {World} from '../worlds/World'
import {refuse} from '../domains/Refusal'

/** A file that came with a report. */
export interface SentFile {
  id: string
  name: string
  type: string
  bytes: Buffer
}

/** The parts of a multipart request that are named "file". */
export const readFiles = async (world: World, type: string, bytes: Buffer): Promise<SentFile[]> => {
  const parts = await new Response(new Uint8Array(bytes), {headers: {'content-type': type}})
    .formData()
    .catch(() => refuse({message: 'This is not a form with files.'}, 415))
  const files = parts.getAll('file').filter((part) => part instanceof File)
  if (files.length === 0) return refuse({message: 'No part is named "file".'}, 400)
  return Promise.all(
    files.map(async (file) => ({
      id: world.newId('file'),
      name: file.name,
      type: file.type,
      bytes: Buffer.from(await file.arrayBuffer()),
    })),
  )
}
