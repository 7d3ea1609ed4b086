/** Each opening is a report of its own. */
let present: object | undefined

export const presentReport = () => present

export const openReport = () => {
  present ??= {}
}

export const closeReport = () => {
  present = undefined
}

export const keepFilesDuring = (work: () => Promise<void>) => work()
