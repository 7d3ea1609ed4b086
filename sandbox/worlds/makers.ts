import type {Member} from '../domains/members'
import {addDays} from './days'
import type {World} from './World'

export const PASSWORD = 'Zunto2026!'

const makeMember = (world: World, given: Partial<Member> & Pick<Member, 'firstName'>): Member => {
  const member: Member = {
    memberId: `${given.firstName.toLowerCase()}-${world.newId('member')}`,
    familyId: 'family',
    userType: 'Child',
    registrationStatus: 'activated',
    lastName: 'Tremblay',
    email: `${given.firstName.toLowerCase()}@zunto.example`,
    password: PASSWORD,
    dateOfBirth: addDays(world.today(), -11 * 366),
    createdAt: world.timestamp(),
    accentColor: 'purple',
    idv: [],
    failedSignIns: 0,
    hasSeenHome: true,
    ...given,
  }
  world.members.push(member)
  return member
}

type Given = Partial<Member>

export const makeParent = (world: World, given: Given = {}) =>
  makeMember(world, {
    firstName: 'Claire',
    userType: 'Parent',
    registrationStatus: 'onboarded',
    dateOfBirth: '1984-05-17',
    accentColor: 'blue',
    ...given,
  })

export const makeChild = (world: World, given: Given = {}) => makeMember(world, {firstName: 'Maya', ...given})
