/** A local day, "YYYY-MM-DD". */
export type Day = string

const MS_PER_DAY = 86_400_000

/** The arithmetic runs in UTC, where every day has 24 hours. */
const toUtc = (day: Day) => Date.parse(`${day}T00:00:00Z`)

export const addDays = (day: Day, count: number): Day =>
  new Date(toUtc(day) + count * MS_PER_DAY).toISOString().slice(0, 10)

/** The latest of some days. */
export const latest = (...days: Day[]): Day => days.reduce((one, other) => (one > other ? one : other))

/** Saturday is 0, Friday 6: money weeks start on Saturday. */
export const weekday = (day: Day) => (new Date(toUtc(day)).getUTCDay() + 1) % 7

export const startOfWeek = (day: Day): Day => addDays(day, -weekday(day))

export const dayOf = (time: Date, timeZone: string): Day =>
  new Intl.DateTimeFormat('en-CA', {timeZone, year: 'numeric', month: '2-digit', day: '2-digit'}).format(time)

export const ageOn = (day: Day, dateOfBirth: Day) =>
  Number(day.slice(0, 4)) - Number(dateOfBirth.slice(0, 4)) - (day.slice(5) < dateOfBirth.slice(5) ? 1 : 0)

export const isDay = (text: string) => /^\d{4}-\d{2}-\d{2}$/.test(text) && !Number.isNaN(toUtc(text))
