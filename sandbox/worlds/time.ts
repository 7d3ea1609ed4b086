import type {Day} from './days'
import type {World} from './World'

/** The moment at which clocks in the zone show this day and time ("08:30"). */
export const momentOf = (day: Day, time: string, timeZone: string): number => {
  const asUtc = Date.parse(`${day}T${time}:00Z`)
  const shown = new Date(asUtc).toLocaleString('sv-SE', {timeZone}).replace(' ', 'T')
  return asUtc - (Date.parse(`${shown}Z`) - asUtc)
}

/** Lets something happen in the world's past. What would lie in its future doesn't happen. */
export const at = (world: World, day: Day, time: string, happen: () => void) => {
  const moment = momentOf(day, time, world.timeZone)
  if (moment > world.now().getTime()) return
  const {clockOffset} = world
  world.setClock(moment)
  happen()
  world.clockOffset = clockOffset
}
