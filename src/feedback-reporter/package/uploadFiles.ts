import {feedbackReporter, type Upload} from '@/platform/feedbackReporter'
import type {ReportFile} from '../ReportFile'

interface Options extends Pick<Upload, 'toUrl' | 'headers'> {
  files: readonly ReportFile[]
  method?: string
  submitIndividually?: boolean
  jobId?: number
}

const send = async (upload: Upload) => {
  const answer = await feedbackReporter.uploadFiles(upload)
  if (answer.status >= 400) throw new Error(`The upload was refused with status ${answer.status}`)
  return answer
}

/** All files in one request, or a request for each. Gives the answers, and fails when one of them is a no. */
export const uploadFiles = async ({
  files,
  method = 'POST',
  submitIndividually = false,
  ...others
}: Options) => {
  const sent = files.map(({name, filename, filepath, filetype}) => ({name, filename, filepath, filetype}))
  const requests = submitIndividually ? sent.map((file) => [file]) : [sent]
  return Promise.all(requests.map((batch) => send({files: batch, method, jobId: 1, ...others})))
}
