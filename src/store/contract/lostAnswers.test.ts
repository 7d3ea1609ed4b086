import {PASSWORD} from '../../../sandbox/worlds/makers'
import {
  reportUnauthorizedTransactions,
  requestNewDigitalCard,
  sendMoney,
  updateCardStatus,
} from '../cards/actions'
import {deleteChildAllowance, getChildAllowance, setChildAllowance} from '../earn/allowanceActions'
import {selectChildAllowance} from '../earn/selectors'
import {createInteracRecipient} from '../interac/actions'
import {cancelEmailInvitation, postChildInvite} from '../invitations/actions'
import {
  activateCard,
  orderPhysicalCard,
  reportLostOrStolenMissingDate,
  requestNewPhysicalCard,
} from '../physicalCards/actions'
import {selectHasAllLockedCard, selectPhysicalCardsByMemberId} from '../physicalCards/selectors'
import type {Outcome} from '../requests/serverAction'
import {changePassword, loginUser} from '../session/actions'
import type {AppThunk} from '../types'
import {requestWithdrawal} from '../withdrawFunds/actions'
import {makeFamily, type Family} from './family'
import {runSandbox} from './runSandbox'

const {freshWorld} = runSandbox()

let family: Family

beforeEach(async () => {
  family = makeFamily(freshWorld())
  const outcome = await family.store.dispatch(
    loginUser({username: family.member('Claire').email, password: PASSWORD}),
  )
  if (!outcome.ok) throw outcome.failure
  await family.store.dispatch(getChildAllowance(family.id('Noah')))
})
afterEach(() => family.settle())

const lose = (path: string) => family.world.nextAnswers.push({path, losesAnswer: true, times: 1})
const breakOff = (path: string, times = 1) => family.world.nextAnswers.push({path, status: 0, times})
const sentTo = (path: string) =>
  family.world.requests.filter((request) => request.path === path && request.method !== 'GET').length
const send = async (amount = '20.00') =>
  (await family.store.dispatch(sendMoney({amount, toMemberId: family.id('Noah')}))).ok
const noahsBalance = () =>
  family.world.cards.find(({accountId}) => accountId === family.card('Noah'))!.balance

const TRANSFER = '/cards/transfer-balance'

const invitation = {
  firstName: 'Zoe',
  lastName: 'Roy',
  nickName: '',
  dateOfBirth: '2015-05-05',
  email: 'zoe@zunto.example',
}

const changes: [
  string,
  string,
  (family: Family) => AppThunk<Promise<Outcome<unknown>>>,
  (f: Family) => unknown,
][] = [
  [
    'a withdrawal',
    '/interac/withdrawals',
    () => requestWithdrawal({userEmail: 'claire@zunto.example', withdrawalAmount: '$5.00'}),
    ({state, card}) => state().cards[card('Claire')].balance.toNumber(),
  ],
  [
    'a card’s lock',
    '/cards/status',
    ({id, card}) => updateCardStatus(id('Noah'), {status: 'DEACTIVATE_ACCOUNT', cardId: card('Noah')}),
    ({state, card}) => state().cards[card('Noah')].status,
  ],
  [
    'an ordered card',
    '/cards/physical-card',
    ({id}) => orderPhysicalCard({childId: id('Noah')}),
    ({state, id}) => selectPhysicalCardsByMemberId(state(), id('Noah'))?.length,
  ],
  [
    'a replaced card',
    '/cards/physical-card/:id/status',
    ({id, physicalCard}) => {
      const {physicalCardId} = physicalCard('Noah')
      return requestNewPhysicalCard(id('Noah'), {physicalCardId, replacementReason: 'DAMAGED', reissue: true})
    },
    ({state, id}) => selectPhysicalCardsByMemberId(state(), id('Noah'))?.length,
  ],
  [
    'a card that was lost',
    '/cards/physical-card/:id/status',
    ({id, physicalCard}) => {
      const {physicalCardId} = physicalCard('Noah')
      return requestNewPhysicalCard(id('Noah'), {
        physicalCardId,
        replacementReason: 'LOST_STOLEN',
        reissue: false,
      })
    },
    ({state, physicalCard}) => state().physicalCards[physicalCard('Noah').physicalCardId],
  ],
  [
    'the day on which a card went missing',
    '/cards/physical-card/:id/missingDate',
    ({physicalCard}) => {
      const {physicalCardId} = physicalCard('Noah')
      return reportLostOrStolenMissingDate({missingDate: '2026-01-31', physicalCardId})
    },
    ({state, physicalCard}) => state().physicalCards[physicalCard('Noah').physicalCardId],
  ],
  [
    'a new digital card',
    '/cards/digital-replacement',
    ({id, card}) => requestNewDigitalCard({memberId: id('Noah'), currentCardId: card('Noah')}),
    ({state, card}) => state().cards[card('Noah')].lastFourDigits,
  ],
  [
    'a report of payments that nobody made',
    '/cards/physical-card/report-unauthorized',
    ({id}) => reportUnauthorizedTransactions(id('Noah')),
    ({state, id}) => selectHasAllLockedCard(state(), id('Noah')),
  ],
  [
    'a changed password',
    '/users/change-password',
    () => changePassword({oldPassword: PASSWORD, newPassword: 'Maple-Canoe-17!'}),
    ({world, id}) => world.members.find(({memberId}) => memberId === id('Claire'))?.password,
  ],
  [
    'a cancelled invitation',
    '/users/:id/cancel-child-invite',
    ({id}) => cancelEmailInvitation({memberId: id('Leo')}),
    ({state, id}) => id('Leo') in state().members,
  ],
  [
    'an invitation',
    '/users/child',
    () => postChildInvite(invitation),
    ({state}) => Object.values(state().members).some(({email}) => email === invitation.email),
  ],
  [
    'a changed allowance',
    '/users/:id/allowance',
    ({id}) => setChildAllowance(id('Noah'), 12.5),
    ({state, id}) => selectChildAllowance(state(), id('Noah'))?.payoutAmount,
  ],
  [
    'a deleted allowance',
    '/users/:id/allowance',
    ({id}) => deleteChildAllowance(id('Noah')),
    ({state, id}) => selectChildAllowance(state(), id('Noah'))?.payoutAmount,
  ],
]

test.each(changes)('%s that happened counts, though its answer was lost', async (_, path, change, read) => {
  const before = read(family)
  breakOff(path)
  expect((await family.store.dispatch(change(family))).ok).toBe(false)
  expect(read(family)).toEqual(before)
  lose(path)
  expect((await family.store.dispatch(change(family))).ok).toBe(true)
  expect(read(family)).not.toEqual(before)
})

test('a card whose activation was never answered is active', async () => {
  const card = family.physicalCard('Noah')
  Object.assign(card, {physicalCardStatus: 'ORDERED', pinCode: '4711'})
  lose('/cards/:id/activate')
  const outcome = await family.store.dispatch(activateCard({cardId: card.physicalCardId, pinCode: '4711'}))
  expect(outcome.ok).toBe(true)
  expect(family.state().physicalCards[card.physicalCardId].physicalCardStatus).toBe('ACTIVE')
})

test('money goes once, however often an unanswered transfer is sent', async () => {
  const before = noahsBalance()
  expect(await send()).toBe(true)

  lose(TRANSFER)
  breakOff('/transactions', 2)
  expect(await send()).toBe(false)
  expect(await send()).toBe(false)
  expect(await send()).toBe(true)
  expect(sentTo(TRANSFER)).toBe(2)
  expect(noahsBalance() - before).toBe(40_00)

  expect(await send()).toBe(true)
  expect(noahsBalance() - before).toBe(60_00)
})

test('another amount is another transfer, sent once the lost one is known', async () => {
  const before = noahsBalance()
  lose(TRANSFER)
  breakOff('/transactions')
  expect(await send()).toBe(false)
  expect(await send('5.00')).toBe(true)
  expect(noahsBalance() - before).toBe(25_00)
})

test('what was corrected after a lost answer is not taken for what was sent first', async () => {
  lose('/users/child')
  breakOff('/users')
  expect((await family.store.dispatch(postChildInvite(invitation))).ok).toBe(false)
  const corrected = {...invitation, dateOfBirth: '2014-05-05'}
  expect(await family.store.dispatch(postChildInvite(corrected))).toMatchObject({
    error: {type: 'INVITE_PENDING'},
  })

  const aunt = {name: 'Ann', email: 'an@zunto.example', notificationType: 'EMAIL'} as const
  lose('/interac/recipients')
  breakOff('/interac/recipients')
  expect((await family.store.dispatch(createInteracRecipient(aunt))).ok).toBe(false)
  const outcome = await family.store.dispatch(createInteracRecipient({...aunt, email: 'ann@zunto.example'}))
  expect(outcome).toMatchObject({value: {email: 'ann@zunto.example'}})
})

test('an old transfer of the same amount is not taken for the lost one', async () => {
  await send()
  breakOff(TRANSFER)
  expect(await send()).toBe(false)
  expect(await send()).toBe(true)
  expect(sentTo(TRANSFER)).toBe(3)
})
