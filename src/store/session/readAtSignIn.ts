import {orNothing} from './inTime'

const LONGEST_READING = 8000

/** On a line that has gone silent a sign-in goes on. What comes later is taken all the same. */
export const readAtSignIn = <Value>(read: () => Promise<Value>) =>
  orNothing(read, LONGEST_READING, 'A sign-in went on without one of its answers')
