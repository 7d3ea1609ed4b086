import {signedIn} from './signedInScreens'
import {signedOut} from './signedOutScreens'

/** Every screen by its name. Navigators take the halves: a browser gets the members' screens apart. */
export const ScreenRegistry = {...signedOut, ...signedIn}
