import {appState} from '@/platform/appState'
import {countSignOuts} from '@/store/http/tokens'
import {waiting} from '@/store/orders/lookFor'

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
 * Waits until what has just ended has stood on the screen with the application in front. A phone that was put away tells
 * nobody, and may sign out when it is taken up again.
 */
export const isSeen = async () => {
  const signOutsBefore = countSignOuts()
  do {
    await comeToFront()
    await waiting.pause(SECONDS)
  } while (!isInFront())
  return countSignOuts() === signOutsBefore
}
