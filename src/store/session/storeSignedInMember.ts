import {setAddresses} from '../addresses/setters'
import {setCards} from '../cards/setters'
import {memberSchema} from '../members/schema'
import {setMembers} from '../members/setters'
import type {Member, MembersMap} from '../members/types'
import {normalise} from '../normalise'
import {setPhysicalCards} from '../physicalCards/setters'
import type {AppDispatch} from '../types'

export const memberAlone = (user: Member) =>
  (normalise(user, memberSchema).entities.members ?? {}) as unknown as MembersMap

/** What the sign-in itself told of the member, for when the family can't be loaded. */
export const storeSignedInMember = (dispatch: AppDispatch, user: Member) => {
  const {cards = {}, addresses = {}, physicalCards = {}} = normalise(user, memberSchema).entities
  dispatch(setCards(cards as never))
  dispatch(setAddresses(addresses as never))
  dispatch(setPhysicalCards(physicalCards as never))
  dispatch(setMembers(memberAlone(user)))
}
