import {captureException} from '@/core/tracking/breadcrumbs'
import {feedbackReporter} from '@/platform/feedbackReporter'
import type {DevNotes} from '../GlobalProps'
import {getExportContent} from '../recorder/recorder'
import type {ReportFile} from '../ReportFile'
import {toBase64} from './base64'

interface Options {
  files: readonly ReportFile[]
  devNotes?: DevNotes
  skipStoreState?: boolean
  /** Where the report's own files go. */
  folder?: string
}

/** One file that can't be made doesn't cost the report the others. */
const ifPossible = async (make: () => Promise<ReportFile | undefined>) => {
  try {
    return await make()
  } catch (error) {
    captureException(error)
    return undefined
  }
}

const write = async (file: ReportFile) => {
  if (typeof file.content === 'string')
    await feedbackReporter.writeFile(file.filepath, file.content, {encoding: 'base64'})
  return {...file, filepath: file.filepath.replace(/^file:\/\//, '')}
}

const isFile = (file: ReportFile | undefined) => file !== undefined

/** Writes a report's files and lists those that are there. */
export const writeFiles = async ({
  files,
  devNotes = '',
  skipStoreState = false,
  folder = feedbackReporter.TemporaryDirectoryPath,
}: Options): Promise<ReportFile[]> => {
  const writeText = (about: Pick<ReportFile, 'filename' | 'filetype' | 'friendlyName'>, text = '') =>
    text === ''
      ? Promise.resolve(undefined)
      : write({name: 'file', filepath: `${folder}/${about.filename}`, content: toBase64(text), ...about})

  const state = await ifPossible(async () =>
    writeText(
      {filename: 'state.json', filetype: 'application/json', friendlyName: 'Recorded store state'},
      skipStoreState ? '' : getExportContent(),
    ),
  )
  const notes = await ifPossible(async () =>
    writeText(
      {filename: 'devnotes.txt', filetype: 'text/plain', friendlyName: 'Developer Notes'},
      typeof devNotes === 'string' ? devNotes : await devNotes(),
    ),
  )
  const given = await Promise.all(files.map((file) => ifPossible(() => write(file))))
  return [...given, state, notes].filter(isFile)
}
