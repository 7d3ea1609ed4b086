import {describeMember, familyOf, relativeOf} from '../domains/members'
import type {SignedInCalls} from './calls'

export const memberCalls: SignedInCalls = {
  'GET /users': ({world, caller}) => familyOf(world, caller).map((member) => describeMember(world, member)),
  'GET /users/:id': ({world, caller, params}) => describeMember(world, relativeOf(world, caller, params.id)),
}
