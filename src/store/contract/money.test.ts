/*
 * Checks the calls that move or show money: deposits, withdrawals, transactions and their
 * reactions, upcoming payments, and Interac recipients and requests. Each entry handed to
 * checkCalls pairs a thunk with the request expected of it and a look at the result. Where
 * something has to exist first, prepare writes it straight into the world's arrays, mostly under
 * fixed ids such as 'aunt', 'r', 't' and 'smile', so that paths and checks can name it.
 */
import {addFunds} from '../cards/actions'
import {getCardBalanceByMemberId} from '../cards/selectors'
import {fetchUpcomingPayments} from '../earn/allowanceActions'
import {
  createInteracLoadRequest,
  createInteracRecipient,
  deleteInteracLoadRequest,
  deleteInteracLoadRequestTemplate,
  deleteInteracRecipient,
  getInteracLoadRequests,
  getInteracLoadRequestTemplates,
  getInteracRecipients,
} from '../interac/actions'
import {nobodyToAsk} from '../orders/changeOnce'
import {
  deleteTransactionsReaction,
  getCurrentUsersTransactions,
  getTransactionsByMemberId,
  setReaction,
} from '../transactions/actions'
import {
  requestWithdrawal,
  requestWithdrawalLimitsData,
  requestWithdrawalSecurityAnswer,
} from '../withdrawFunds/actions'
import {checkCalls} from './checkCalls'
import type {Family} from './family'
import {account} from './fixtures'

const signInAtBank = ({world, id}: Family) =>
  world.bankSignIns.push({id: 'b', memberId: id('Claire'), cookieMode: 'funding', customer: 'client'})

const aunt = {name: 'Ann Roy', email: 'ann@roy.example', notificationType: 'EMAIL'} as const

/** An aunt who was asked for money, and the saved request. */
const askAunt = ({world, id}: Family) => {
  // The three lists are replaced, not added to, so the world holds one recipient, one request and
  // one saved request. That is why the checks after a deletion can expect an empty object.
  const memberId = id('Claire')
  world.recipients = [{recipientId: 'aunt', memberId, ...aunt}]
  // The world counts in cents: 1234 here is the '12.34' that flatRequest expects in the store.
  const asked = {recipientId: 'aunt', memberId, amount: 1234}
  const requestedAt = '2026-03-01T10:00:00.000Z'
  world.moneyRequests = [{requestId: 'r', interacRequestStatus: 'AVAILABLE', requestedAt, ...asked}]
  world.savedMoneyRequests = [{templateId: 't', notificationType: 'EMAIL', ...asked}]
}

/**
 * What the store makes of a request or a saved one: recipient and member as bare ids, the amount
 * as a string with two decimals. Both kinds are checked against it, so it leaves out what only one
 * of them has.
 */
const flatRequest = ({id}: Family) => ({
  recipient: 'aunt',
  createdByUser: id('Claire'),
  requestAmount: '12.34',
})

/**
 * Claire reacts to Noah's transaction, so the member who reacted and the owner of the transaction
 * differ and can't be mixed up unnoticed.
 */
const react = (family: Family) =>
  family.world.reactions.push({
    reactionId: 'smile',
    transactionId: family.transaction('Noah'),
    reaction: '😀',
    memberId: family.id('Claire'),
  })

const reactionPath = (method: string) => (family: Family) =>
  `${method} /transactions/${family.transaction('Noah')}/reactions`

/**
 * Relies on the world adding transactions at the end. filter and map make new arrays, so reverse
 * leaves the world's own order alone.
 */
const newestFirst = ({world, id}: Family, name: string) =>
  world.transactions
    .filter(({memberId}) => memberId === id(name))
    .map(({transactionId}) => transactionId)
    .reverse()

checkCalls({
  addFunds: {
    prepare: signInAtBank,
    run: () => addFunds({vqlAccount: account, amount: '20.05', customer: nobodyToAsk}),
    request: 'POST /cards/fund',
    // The device id is added on the way and the customer stays behind: he is there to be asked,
    // not to be sent.
    sends: () => ({vqlAccount: account, amount: '20.05', deviceId: 'test-device'}),
    stored: (family) => {
      const {state, id, world, card, transaction} = family
      // The world keeps the balance in cents and the store in dollars, hence the factor 100. Both
      // are read after the deposit, so a store that still showed the old balance would fail.
      const cents = world.cards.find(({accountId}) => accountId === card('Claire'))?.balance
      expect(getCardBalanceByMemberId(state(), id('Claire'))?.times(100).toNumber()).toBe(cents)
      expect(state().members[id('Claire')].transactions?.[0]).toBe(transaction('Claire'))
    },
  },
  getCurrentUsersTransactions: {
    run: () => getCurrentUsersTransactions(),
    request: 'GET /transactions',
    stored: (family) => {
      const {members, transactions} = family.state()
      const ids = members[family.id('Claire')].transactions
      expect(ids).toEqual(newestFirst(family, 'Claire'))
      // An id in the member's list is of use only if its record is stored too. Missing ids would
      // already have failed the line before.
      expect(ids?.every((id) => transactions[id])).toBe(true)
    },
  },
  getTransactionsByMemberId: {
    prepare: react,
    run: ({id}) => getTransactionsByMemberId(id('Noah')),
    request: ({id}) => `GET /users/${id('Noah')}/transactions`,
    stored: (family) => {
      const {members, transactions, reactions} = family.state()
      expect(members[family.id('Noah')].transactions).toEqual(newestFirst(family, 'Noah'))
      // Claire is signed in but asked for Noah's list; her own must stay unread, not be filled
      // with his.
      expect(members[family.id('Claire')].transactions).toBeUndefined()
      // The reaction is kept apart from the transaction, which holds its id alone. In the record,
      // reactedByUser is the name for the world's memberId.
      expect(transactions[family.transaction('Noah')].reactions).toEqual(['smile'])
      expect(reactions.smile.reactedByUser).toBe(family.id('Claire'))
    },
  },
  setReaction: {
    run: (family) => setReaction({transactionId: family.transaction('Noah'), reaction: '🎉'}),
    request: reactionPath('PUT'),
    sends: () => ({reaction: '🎉'}),
    stored: (family) => {
      const given = Object.values(family.state().reactions)
      // The whole list is compared, so there has to be exactly one reaction. Its id is made
      // elsewhere, so any string will do.
      expect(given).toEqual([
        {reactionId: expect.any(String), reaction: '🎉', reactedByUser: family.id('Claire')},
      ])
    },
  },
  deleteTransactionsReaction: {
    prepare: react,
    run: (family) =>
      deleteTransactionsReaction({transactionId: family.transaction('Noah'), reactionId: 'smile'}),
    request: reactionPath('DELETE'),
    stored: ({state, world}) => {
      // Gone on both sides: a store that merely hid the reaction would fail the second check.
      expect(state().reactions).toEqual({})
      expect(world.reactions.some(({reactionId}) => reactionId === 'smile')).toBe(false)
    },
  },
  fetchUpcomingPayments: {
    run: () => fetchUpcomingPayments(),
    request: 'GET /transactions/upcoming',
    // toEqual admits no further field with a value, so whatever else the world's answer may carry
    // must not get into the store.
    stored: ({state}) =>
      expect(state().upcomingPayments[0]).toEqual({
        description: expect.any(String),
        postedDate: expect.any(String),
        amount: expect.any(String),
      }),
    error: 'failure',
  },
  getInteracRecipients: {
    prepare: askAunt,
    run: () => getInteracRecipients(),
    request: 'GET /interac/recipients',
    stored: ({state}) => expect(state().interacRecipients.aunt).toMatchObject(aunt),
    error: 'failure',
  },
  createInteracRecipient: {
    run: () => createInteracRecipient(aunt),
    request: 'POST /interac/recipients',
    sends: () => aunt,
    // The new recipient's id isn't known beforehand, so she is sought among the values by what was
    // sent.
    stored: ({state}) =>
      expect(Object.values(state().interacRecipients)).toContainEqual(expect.objectContaining(aunt)),
  },
  deleteInteracRecipient: {
    prepare: askAunt,
    run: () => deleteInteracRecipient({recipientId: 'aunt'}),
    request: 'DELETE /interac/recipients/aunt',
    stored: ({state}) => expect(state().interacRecipients).toEqual({}),
    error: 'failure',
  },
  getInteracLoadRequests: {
    prepare: askAunt,
    run: () => getInteracLoadRequests(),
    request: 'GET /interac/requests',
    stored: (family) => expect(family.state().interacLoadRequests.r).toMatchObject(flatRequest(family)),
    error: 'failure',
  },
  createInteracLoadRequest: {
    // Keeps the aunt as recipient but empties both lists, so that what is found afterwards can
    // only come from the run.
    prepare: (family) => {
      askAunt(family)
      family.world.moneyRequests = []
      family.world.savedMoneyRequests = []
    },
    run: () =>
      createInteracLoadRequest(
        {recipientId: 'aunt', amount: '12.34', notificationType: 'EMAIL', saveTemplate: true},
        nobodyToAsk,
      ),
    request: 'POST /interac/requests',
    // The three device fields are not among the arguments of the run. Model and version may be any
    // string, the id is fixed.
    sends: () => ({
      recipientId: 'aunt',
      amount: '12.34',
      notificationType: 'EMAIL',
      saveTemplate: true,
      deviceId: 'test-device',
      deviceModel: expect.any(String),
      deviceVersion: expect.any(String),
    }),
    stored: (family) => {
      const {interacLoadRequests, interacLoadRequestTemplates} = family.state()
      // Against an array, toMatchObject also compares the length. One call with saveTemplate true
      // therefore has to leave one request and one template in the store.
      expect(Object.values(interacLoadRequests)).toMatchObject([flatRequest(family)])
      expect(Object.values(interacLoadRequestTemplates)).toMatchObject([flatRequest(family)])
    },
    error: 'failure',
  },
  deleteInteracLoadRequest: {
    prepare: askAunt,
    run: () => deleteInteracLoadRequest({requestId: 'r'}),
    request: 'DELETE /interac/requests/r',
    stored: ({state}) => expect(state().interacLoadRequests).toEqual({}),
  },
  getInteracLoadRequestTemplates: {
    prepare: askAunt,
    run: () => getInteracLoadRequestTemplates(),
    request: 'GET /interac/request-templates',
    stored: (family) =>
      expect(family.state().interacLoadRequestTemplates.t).toMatchObject(flatRequest(family)),
    error: 'failure',
  },
  deleteInteracLoadRequestTemplate: {
    prepare: askAunt,
    run: () => deleteInteracLoadRequestTemplate({templateId: 't'}),
    request: 'DELETE /interac/request-templates/t',
    stored: ({state}) => expect(state().interacLoadRequestTemplates).toEqual({}),
    error: 'failure',
  },
  requestWithdrawalSecurityAnswer: {
    run: () => requestWithdrawalSecurityAnswer(),
    request: 'GET /interac/withdrawals/security-answer',
    stored: ({state, member}) =>
      expect(state().withdrawFunds.securityAnswer).toBe(member('Claire').securityAnswer),
    error: 'response',
  },
  requestWithdrawalLimitsData: {
    run: () => requestWithdrawalLimitsData(),
    request: 'GET /interac/withdrawals/limits',
    // Both amounts have to be strings, as elsewhere in the store's money fields checked here, and
    // not numbers.
    stored: ({state}) =>
      expect(state().withdrawFunds.withdrawalLimit).toEqual({
        maxWithdrawalLimit: expect.any(String),
        unspentCredits: expect.any(String),
      }),
    error: 'failure',
  },
  requestWithdrawal: {
    run: () =>
      requestWithdrawal({
        userEmail: 'claire@zunto.example',
        withdrawalAmount: '$25.5',
        customer: nobodyToAsk,
      }),
    request: 'POST /interac/withdrawals',
    // The amount goes out as it was typed, dollar sign and single decimal included; userEmail and
    // withdrawalAmount are renamed on the way.
    sends: () => ({email: 'claire@zunto.example', amount: '$25.5'}),
    stored: (family) => {
      const {state, id, transaction} = family
      // The newest transaction comes first in the list, so the withdrawal has to be at its head.
      // The '$25.5' that was sent shows there as '-25.50': negative, because money left the card,
      // and with two decimals.
      const [newest = ''] = state().members[id('Claire')].transactions ?? []
      expect(newest).toBe(transaction('Claire'))
      expect(state().transactions[newest]).toMatchObject({transactionType: 'WITHDRAWAL', amount: '-25.50'})
    },
  },
})
