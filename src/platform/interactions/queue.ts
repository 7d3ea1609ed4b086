/*
 * Holds tasks back while a shared count of interactions is above zero, then runs them in the order
 * they were added.
 */
import type {Interactions} from './types'

let underWay = 0
let timer: ReturnType<typeof setTimeout> | undefined
const waiting = new Set<{run: () => void}>()

/** One task a turn: a task may start the next animation, and a failing one must not stop the rest. */
function schedule(): void {
  if (timer !== undefined || underWay > 0 || waiting.size === 0) return
  timer = setTimeout(() => {
    timer = undefined
    // An interaction may have begun since the timer was set; its end schedules again.
    if (underWay > 0) return
    const [task] = waiting
    if (!task) return
    waiting.delete(task)
    // Before the run: if the task throws, the next one already has its timer.
    schedule()
    task.run()
  }, 0)
}

export const runAfterInteractions: Interactions['runAfterInteractions'] = (run) => {
  const task = {run}
  waiting.add(task)
  schedule()
  return {cancel: () => void waiting.delete(task)}
}

export const beginInteraction: Interactions['beginInteraction'] = () => {
  let hasEnded = false
  underWay += 1
  return () => {
    // A repeated end would take the count below what is really under way.
    if (hasEnded) return
    hasEnded = true
    underWay -= 1
    schedule()
  }
}

export const animate: Interactions['animate'] = (animation, done) => {
  const end = beginInteraction()
  animation.start((result) => {
    end()
    done?.(result)
  })
}
