import type {ReportValues} from './ReportValues'

type Texts = Pick<ReportValues, 'title' | 'description'>

let unsent: Texts = {}
/** The report that was open when they came back: it had begun without them. */
let besideReport: object | undefined

/** What was written for a report that never arrived; the next one begins with it. */
export const getUnsentTexts = () => unsent

export const keepUnsentTexts = ({title, description}: Texts, openReport?: object) => {
  unsent = {title, description}
  besideReport = openReport
}

export const forgetUnsentTexts = (sentReport?: object) => {
  if (!besideReport || besideReport !== sentReport) unsent = {}
}
