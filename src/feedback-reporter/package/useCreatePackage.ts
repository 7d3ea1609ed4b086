/*
 * Gathers the files of a report from two effects that share one list. A new screenshot address
 * starts a build that writes the picture, the notes and the breadcrumbs to a folder of its own;
 * newly picked files are written separately and appended. Either may finish first, so both merge
 * into the list as it then stands, with filenames telling duplicates apart.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {captureException} from '@/core/tracking/breadcrumbs'
import {feedbackReporter} from '@/platform/feedbackReporter'
import {createUuid} from '@/platform/uuid'
import {useGlobalProps} from '../GlobalProps'
import type {ReportFile} from '../ReportFile'
import {keepFilesDuring} from '../submission/openReport'
import {useReportField} from '../submission/useReportField'
import {writeFiles} from './writeFiles'

/** Packs the touches so far. */
const useZipBreadcrumbs =
  () =>
  async (folder = feedbackReporter.TemporaryDirectoryPath): Promise<ReportFile | undefined> => {
    try {
      const {path, content} = await feedbackReporter.zipBreadcrumbs(`${folder}/breadcrumbs.zip`)
      return {
        name: 'file',
        filename: 'breadcrumbs.zip',
        filepath: path,
        filetype: 'zip',
        friendlyName: 'Breadcrumbs',
        content,
      }
    } catch (error) {
      // A failed zip is reported but not thrown, so the rest of the package is still built.
      captureException(error)
      return undefined
    }
  }

/**
 * Only the filename counts: two files called cat.png from different folders are taken for the same
 * one.
 */
const without = (files: readonly ReportFile[], others: readonly ReportFile[]) =>
  files.filter(({filename}) => !others.some((other) => other.filename === filename))

/** What the person picked comes with no content of its own. */
const isPicked = ({content}: ReportFile) => content === undefined

const screenshot = (folder: string, uri: string): ReportFile => ({
  name: 'file',
  filename: 'screenshot.png',
  filepath: `${folder}/screenshot.png`,
  filetype: 'image/png',
  friendlyName: 'Screenshot',
  content: uri,
})

/** The files of the report that is being written: built from its screenshot, and grown by what is picked. */
export const useCreatePackage = ({files}: {files: readonly ReportFile[]}) => {
  const {devNotes} = useGlobalProps()
  const {value: uri} = useReportField('uri')
  const zipBreadcrumbs = useZipBreadcrumbs()
  const [filesToUpload, setFilesToUpload] = useState<readonly ReportFile[]>([])
  // The address behind the last finished build. While it differs from the form's current one, the
  // package counts as being built.
  const [builtFrom, setBuiltFrom] = useState<string>()

  // Skips files that are already listed, so a pick that repeats earlier ones doesn't write them
  // again.
  const writePicked = useEffectEvent(() =>
    writeFiles({files: without(files, filesToUpload), skipStoreState: true}),
  )
  useEffect(() => {
    if (files.length === 0) return
    // Compared once more with the current list, because a build or another pick may have added the
    // same filename during the writing.
    void writePicked().then((added) =>
      setFilesToUpload((present) => [...present, ...without(added, present)]),
    )
  }, [files])

  const build = useEffectEvent(async (picture: string) => {
    // An earlier report may still be on its way, and its files have the same names.
    const folder = `${feedbackReporter.TemporaryDirectoryPath}/${createUuid()}`
    const breadcrumbs = await zipBreadcrumbs(folder)
    // Picks present at the start of the build are written along with the screenshot; later ones
    // come in through the other effect.
    const written = await writeFiles({files: [...files, screenshot(folder, picture)], devNotes, folder})
    return breadcrumbs ? [...written, breadcrumbs] : written
  })
  useEffect(() => {
    if (!uri) return
    // Belongs to this run of the effect: a build for picture A that ends after picture B was set
    // is dropped, so it can't replace the newer files.
    let isOvertaken = false
    // Wraps the whole build, zipping included, so that a report closed meanwhile has its files
    // cleared after the last write and not before.
    void keepFilesDuring(async () => {
      const built = await build(uri)
      if (isOvertaken) return
      // Files with content come from an earlier build and give way to the new ones. Picks stay,
      // except those the build already holds: a present cat.png is dropped if the build wrote
      // cat.png too.
      setFilesToUpload((present) => [...built, ...without(present.filter(isPicked), built)])
      setBuiltFrom(uri)
    })
    return () => {
      isOvertaken = true
    }
  }, [uri])

  return {filesToUpload, setFilesToUpload, isBuilding: builtFrom !== uri}
}
