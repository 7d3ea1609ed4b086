import {feedbackReporter} from '@/platform/feedbackReporter'

/** Each opening is a report of its own. */
let present: object | undefined
let users = 0

const tidyUp = () => {
  if (!present && users === 0) void feedbackReporter.clearTmpDirectory()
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
  users += 1
  try {
    await work()
  } finally {
    users -= 1
    tidyUp()
  }
}
