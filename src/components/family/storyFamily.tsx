/*
 * Makes an invented family and a fixed redux store around it, so that components that read the
 * store can be shown without a server. The member list feeds both the members and the cards of
 * that state. The store is built once, when the module loads, and shared by every FamilyFrame.
 */
import Decimal from 'decimal.js'
import type {PropsWithChildren} from 'react'
import {Provider} from 'react-redux'
import {legacy_createStore as createStore, type Reducer} from 'redux'
import {RegistrationStatus, UserType, type Member} from '@/store/members/types'
import {rootReducer} from '@/store/rootReducer'
import type {RootState} from '@/store/types'

/**
 * The first name doubles as member id and card, so two members of one name would overwrite each
 * other in the store. What is passed in own comes last and replaces the defaults.
 */
const member = (firstName: string, own: Partial<Member>): Member => ({
  memberId: firstName,
  firstName,
  lastName: 'Tremblay',
  email: `${firstName.toLowerCase()}@example.com`,
  dateOfBirth: '2014-05-01',
  userType: UserType.Child,
  registrationStatus: RegistrationStatus.activated,
  card: firstName,
  ...own,
})

export const storyMembers = [
  member('Claire', {userType: UserType.Parent, accentColor: 'blue'}),
  member('Maya', {createdAt: '2025-01-01T12:00:00Z', accentColor: 'purple'}),
  member('Noah', {createdAt: '2025-02-01T12:00:00Z', accentColor: 'green'}),
  member('Zoe', {createdAt: '2025-03-01T12:00:00Z', accentColor: 'pink'}),
]

const family = () => {
  // Called with no state, the reducer returns its initial one, which fills the slices that the
  // family doesn't set.
  const empty = (rootReducer as unknown as Reducer<RootState>)(undefined, {type: 'START'})
  // Balances grow with the position: Claire has 12.50, Maya 25, Noah 37.50 and Zoe 50.
  const state = {
    ...empty,
    currentUser: {...empty.currentUser, memberId: 'Claire', isFamilyKnown: true},
    members: Object.fromEntries(storyMembers.map((each) => [each.memberId, each])),
    cards: Object.fromEntries(
      storyMembers.map(({memberId}, index) => [
        memberId,
        {accountId: memberId, balance: new Decimal('12.50').times(index + 1)},
      ]),
    ),
  }
  // This reducer ignores actions, so a dispatch from a story changes nothing.
  return createStore(() => state)
}

const store = family()

/** A parent with three children, for stories that read the store. */
export const FamilyFrame = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>
