import type {OpenCalls, SignedInCalls} from './calls'
import {memberCalls} from './members'
import {openSessionCalls} from './sessions'

/** Answered without a token. */
export const openCalls: OpenCalls = {...openSessionCalls}

export const signedInCalls: SignedInCalls = {...memberCalls}
