import {beginInteraction} from '@/platform/interactions'

/** A transition that is interrupted may never report its end. */
const LONGEST_TRANSITION = 1000

let end = () => {}

/** Tasks that wait for running animations wait for a screen that slides in, too. */
export const stackListeners = {
  transitionStart: () => {
    end()
    const finish = beginInteraction()
    const timer = setTimeout(finish, LONGEST_TRANSITION)
    end = () => {
      clearTimeout(timer)
      finish()
    }
  },
  transitionEnd: () => end(),
}
