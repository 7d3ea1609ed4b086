import type {ReportValues} from './ReportValues'

type Texts = Pick<ReportValues, 'title' | 'description'>

let unsent: Texts = {}

/** What was written for a report that never arrived; the next one begins with it. */
export const getUnsentTexts = () => unsent

export const setUnsentTexts = ({title, description}: Texts) => {
  unsent = {title, description}
}
