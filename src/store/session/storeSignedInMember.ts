import {setAddresses} from '../addresses/setters'
import {setCards} from '../cards/setters'
import {normaliseFamily} from '../members/schema'
import {setMembers} from '../members/setters'
import type {Member} from '../members/types'
import {setPhysicalCards} from '../physicalCards/setters'
import type {AppDispatch} from '../types'

/** What the sign-in itself told of the member, for when the family can't be loaded. */
export const storeSignedInMember = (dispatch: AppDispatch, user: Member) => {
  const {members, cards, addresses, physicalCards} = normaliseFamily(user)
  dispatch(setCards(cards))
  dispatch(setAddresses(addresses))
  dispatch(setPhysicalCards(physicalCards))
  dispatch(setMembers(members))
}
