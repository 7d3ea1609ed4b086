/*
 * Answers queries for lesson entries, and serves the pictures from a folder on disk.
 */
import {readFile} from 'node:fs/promises'
import {join} from 'node:path'
import {findEntries} from '../content/delivery'
import {notFound} from '../domains/Refusal'
import {Answer, type OpenCalls} from './calls'

const PICTURES = join(__dirname, '../content/pictures')

/**
 * Only word characters before ".png" reach the disk: "coin_1.png" is read, "a-b.png" is refused. A
 * failed read ends as not found, too.
 */
const readPicture = (file: string) =>
  /^\w+\.png$/.test(file)
    ? readFile(join(PICTURES, file)).catch(() => notFound('picture'))
    : notFound('picture')

/** The service that keeps the lessons. Its key is not asked for. */
export const contentCalls: OpenCalls = {
  'GET /content/spaces/zunto/environments/master/entries': ({query, origin}) =>
    findEntries(query, new URL(origin).host),
  'GET /content/pictures/:file': async ({params}) =>
    new Answer(200, await readPicture(params.file), {
      'content-type': 'image/png',
      'cache-control': 'public, max-age=3600',
    }),
}
