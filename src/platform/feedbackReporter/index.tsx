/*
 * Connects the reporter's interface to the native module. Most methods pass their arguments
 * straight on, while a few adapt them or depend on the platform.
 */
import {requireNativeModule} from 'expo'
import {findNodeHandle, Platform, type View} from 'react-native'
import {openFile} from '../files/localFile'
import type {ReporterPlatform} from './types'

export type {ScreenshotEvent, Upload} from './types'

/**
 * These three differ from the interface: the module takes a view as its number and the parts of a
 * share one by one, and addressOf needs no native call.
 */
type Native = Omit<ReporterPlatform, 'captureRef' | 'share' | 'addressOf'> & {
  captureRef(viewTag: number, point: {x: number; y: number}): Promise<void>
  share(title: string, message: string, addresses: string[]): Promise<void>
}

const native = requireNativeModule<Native>('FeedbackReporter')

export const feedbackReporter: ReporterPlatform = {
  TemporaryDirectoryPath: native.TemporaryDirectoryPath,
  startListener: () => native.startListener(),
  stopListener: () => native.stopListener(),
  addListener: (event, listener) => native.addListener(event, listener),
  untilWindowIsFree: async () => {
    // Elsewhere it resolves at once.
    if (Platform.OS === 'ios') await native.untilWindowIsFree()
  },
  async captureRef(view, point) {
    // Without a native view there is no number; the touch is then left out, and the caller gets no
    // error.
    const tag = findNodeHandle(view as View)
    if (tag !== null) await native.captureRef(tag, point)
  },
  zipBreadcrumbs: (path) => native.zipBreadcrumbs(path),
  writeFile: (path, content, options) => native.writeFile(path, content, options),
  clearTmpDirectory: () => native.clearTmpDirectory(),
  uploadFiles: (upload) => native.uploadFiles(upload),
  getThumbnail: (path) => native.getThumbnail(path),
  /** Android lets other applications read only what a provider hands out. */
  share: ({title, message, urls}) =>
    native.share(
      title,
      message,
      Platform.OS === 'android' ? urls.map((url) => openFile(url).contentUri) : urls,
    ),
  addressOf: (path) => `file://${path}`,
}

/** A phone has keys for it. */
export const ScreenshotButton = () => null
