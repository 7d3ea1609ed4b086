import {PASSWORD} from '../../../sandbox/worlds/makers'
import {sendMoney, updateCardStatus} from '../cards/actions'
import {cancelEmailInvitation, postChildInvite} from '../invitations/actions'
import {orderPhysicalCard, requestNewPhysicalCard} from '../physicalCards/actions'
import {selectPhysicalCardsByMemberId} from '../physicalCards/selectors'
import type {Outcome} from '../requests/serverAction'
import {loginUser} from '../session/actions'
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

test('an old transfer of the same amount is not taken for the lost one', async () => {
  await send()
  breakOff(TRANSFER)
  expect(await send()).toBe(false)
  expect(await send()).toBe(true)
  expect(sentTo(TRANSFER)).toBe(3)
})
