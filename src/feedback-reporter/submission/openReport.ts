import {feedbackReporter} from '@/platform/feedbackReporter'

/** Each opening is a report of its own. */
let present: object | undefined
let senders = 0

const tidyUp = () => {
  if (!present && senders === 0) void feedbackReporter.clearTmpDirectory()
}

export const presentReport = () => present

export const openReport = () => {
  present ??= {}
}

export const closeReport = () => {
  present = undefined
  tidyUp()
}

/** A report's files lie in a temporary folder, which is emptied when nobody writes or sends any more. */
export const keepFilesDuring = async (work: () => Promise<void>) => {
  senders += 1
  try {
    await work()
  } finally {
    senders -= 1
    tidyUp()
  }
}
