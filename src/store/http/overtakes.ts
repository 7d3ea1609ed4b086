const MONEY = /^cards\/(transfer|fund)|^interac\/withdrawals$/

/** What is read, and the changes that show in it. */
const SHOWN: readonly [reading: RegExp, changes: RegExp][] = [
  [/^users$/, /^cards|^users\/(profile|address|child|parent)|-child-invite$/],
  [/^users$|^cards\/balance$|transactions$/, MONEY],
  [/transactions$/, /\/reactions$/],
  [/allowance$|upcoming$/, /allowance$/],
  [/task-payouts\/active$|upcoming$/, /task-(templates|instances)/],
  [/^interac\/recipients$/, /^interac\/recipients/],
  [/^interac\/request/, /^interac\/request/],
  [/play$/, /^play$/],
  [/^notifications\/unread$/, /^notifications\/mark-as-read$/],
]

const bare = (path: string) => path.replace(/^\//, '')

/** Whether an answer may be old once a change has ended that it was read beside. */
export const overtakes = (change: string, reading: string) =>
  SHOWN.some(([readings, changes]) => readings.test(bare(reading)) && changes.test(bare(change)))
