import {appState} from '@/platform/appState'
import {countSignOuts} from '../http/tokens'
import {waiting} from './lookFor'

/** Until a button has shown its end, and the next page stands. */
const SECONDS = 2

const isInFront = () => appState.current() === 'active'

const comeToFront = () =>
  new Promise<void>((done) => {
    if (isInFront()) return done()
    const stop = appState.subscribe(() => {
      if (!isInFront()) return
      stop()
      done()
    })
  })

/**
 * Calls once what has just ended has stood on the screen with the application in front. A phone that was put away tells
 * nobody, and may sign out when it is taken up again.
 */
export const whenSeen = async (note: () => void) => {
  const signOutsBefore = countSignOuts()
  do {
    await comeToFront()
    await waiting.pause(SECONDS)
  } while (!isInFront())
  if (countSignOuts() === signOutsBefore) note()
}
