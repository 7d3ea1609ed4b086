import {moment, type Moment} from '@/core/format/dates'

/** Whole weeks of this place's calendar, also where the clocks change between them. */
export const weeksBetween = (earlier: Moment | string, later: Moment) => later.diff(moment(earlier), 'weeks')
