/*
 * Describes the calls for digital and physical cards as entries for checkCalls, which signs in,
 * has the call refused once and then lets it succeed. `stored` therefore looks at a store that has
 * been through both. Names such as Noah are turned into ids through the family, whose lookups read
 * the sandbox's world, so expected values follow what the sandbox did. Entries without `by` are
 * run by Claire.
 */
import {
  createCard,
  getCardDetails,
  reportUnauthorizedTransactions,
  requestNewDigitalCard,
  sendMoney,
  updateCardBalance,
  updateCardStatus,
} from '../cards/actions'
import {getCardBalanceByMemberId, getCardByMemberId} from '../cards/selectors'
import {
  activateCard,
  changePhysicalCardStatus,
  orderPhysicalCard,
  reportLostOrStolenMissingDate,
  requestNewPhysicalCard,
} from '../physicalCards/actions'
import {setMemberCard} from '../members/setters'
import {nobodyToAsk} from '../orders/changeOnce'
import {selectPhysicalCardsByMemberId} from '../physicalCards/selectors'
import {ErrorModalTypeEnum} from '../requests/types'
import {checkCalls} from './checkCalls'
import type {Family} from './family'

const {GENERIC_ERROR_MODAL, LOCK_CARD_ERROR_MODAL} = ErrorModalTypeEnum

/**
 * Two decimals as text, or undefined when the card or its balance isn't known.
 */
const balance = ({state, id}: Family, name: string) => getCardBalanceByMemberId(state(), id(name))?.toFixed(2)
const physical = ({state, physicalCard}: Family, name: string) =>
  state().physicalCards[physicalCard(name).physicalCardId]
/**
 * Keeps the selector's order, so the expectations below fix the number and the order of the cards
 * as well as their statuses.
 */
const held = ({state, id}: Family, name: string) =>
  selectPhysicalCardsByMemberId(state(), id(name))?.map((card) => card.physicalCardStatus)
/**
 * A function, because the card's id exists only once the test has made its family.
 */
const statusPath = ({physicalCard}: Family) =>
  `PATCH /cards/physical-card/${physicalCard('Noah').physicalCardId}/status`

checkCalls({
  createCard: {
    // Takes Claire's card out of the world and her card id out of the store, so that createCard
    // starts with a member who has none.
    known: ({world, card, id}) => {
      // Must come before the removal: the lookup throws once the card is gone.
      const accountId = card('Claire')
      world.cards = world.cards.filter((each) => each.accountId !== accountId)
      // `known` has to give a thunk that resolves to an outcome, so the plain action is wrapped in
      // one.
      return async (dispatch) => ({
        ok: true,
        value: dispatch(setMemberCard({memberId: id('Claire'), cardId: ''})),
      })
    },
    run: () => createCard(),
    request: 'POST /cards',
    stored: (family) => {
      const card = getCardByMemberId(family.state(), family.id('Claire'))
      // The family looks the card up again, so this is the id of the newly created card.
      expect(card).toMatchObject({accountId: family.card('Claire'), status: 'ACTIVE'})
      expect(card).not.toHaveProperty('user')
    },
  },
  updateCardStatus: {
    run: ({id, card}) => updateCardStatus(id('Noah'), {status: 'DEACTIVATE_ACCOUNT', cardId: card('Noah')}),
    request: 'PATCH /cards/status',
    // The card's id is given to the action but isn't part of the body.
    sends: ({id}) => ({status: 'DEACTIVATE_ACCOUNT', childMemberId: id('Noah')}),
    // The request speaks of DEACTIVATE_ACCOUNT, while the card then reads CANCELLED.
    stored: ({state, card}) => expect(state().cards[card('Noah')].status).toBe('CANCELLED'),
    error: 'failure',
    modal: LOCK_CARD_ERROR_MODAL,
  },
  updateCardBalance: {
    run: () => updateCardBalance(),
    request: 'GET /cards/balance',
    stored: ({state, card, world}) => {
      // The world counts in cents and the store in dollars: a balance of 12.34 times 100 must
      // equal 1234.
      const cents = world.cards.find(({accountId}) => accountId === card('Claire'))?.balance
      expect(state().cards[card('Claire')].balance?.times(100).toNumber()).toBe(cents)
    },
    error: 'failure',
  },
  'sendMoney, by the newer call': {
    by: 'Noah',
    // Set before the sign-in, as `prepare` runs first. The flag decides which of the two transfer
    // requests is sent.
    prepare: ({world}) => Object.assign(world.config.FEATURE_FLAGS, {SEND_MONEY_TO_PARENT_FEATURE: true}),
    run: ({id}) => sendMoney({amount: '$5.10', toMemberId: id('Claire'), customer: nobodyToAsk}),
    request: 'POST /cards/transfer-balance',
    // The amount goes out as it was entered, dollar sign included.
    sends: ({id}) => ({toMemberId: id('Claire'), amount: '$5.10'}),
    stored: (family) => {
      // 1234 cents become '12.34', the form that balance returns.
      const cents = family.world.cards.find(({accountId}) => accountId === family.card('Noah'))?.balance ?? 0
      expect(balance(family, 'Noah')).toBe((cents / 100).toFixed(2))
    },
  },
  'sendMoney, by the older call': {
    prepare: ({world}) => Object.assign(world.config.FEATURE_FLAGS, {SEND_MONEY_TO_PARENT_FEATURE: false}),
    run: ({id}) => sendMoney({amount: '5.20', toMemberId: id('Noah'), customer: nobodyToAsk}),
    request: 'POST /cards/transfer',
    // The older call names the receiver `childMemberId`, not `toMemberId`.
    sends: ({id}) => ({childMemberId: id('Noah'), amount: '5.20'}),
    stored: (family) => {
      // Both sides are checked here, the sender's balance and the receiver's.
      for (const name of ['Claire', 'Noah']) {
        const cents = family.world.cards.find(({accountId}) => accountId === family.card(name))?.balance ?? 0
        expect(balance(family, name)).toBe((cents / 100).toFixed(2))
      }
    },
  },
  getCardDetails: {
    by: 'Noah',
    run: () => getCardDetails(),
    request: 'GET /cards/details',
    // The full number and the digits on the card's face must belong together.
    stored: ({state, card}) =>
      expect(state().cards[card('Noah')].cardDetails?.cardId.slice(-4)).toBe(
        state().cards[card('Noah')].lastFourDigits,
      ),
    error: 'failure',
  },
  reportUnauthorizedTransactions: {
    run: ({id}) => reportUnauthorizedTransactions(id('Noah')),
    request: 'POST /cards/physical-card/report-unauthorized',
    sends: ({id}) => ({childId: id('Noah')}),
    stored: (family) => {
      // One report locks both cards, and each kind has its own word for it: CANCELLED for the
      // digital one, FROZEN for the physical one.
      expect(family.state().cards[family.card('Noah')].status).toBe('CANCELLED')
      expect(physical(family, 'Noah').physicalCardStatus).toBe('FROZEN')
    },
    error: 'failure',
    modal: LOCK_CARD_ERROR_MODAL,
  },
  requestNewDigitalCard: {
    run: ({id, card}) => requestNewDigitalCard({currentCardId: card('Maya'), memberId: id('Maya')}),
    request: 'POST /cards/digital-replacement',
    // The current card's id isn't sent; the reducer needs it to drop the old entry.
    sends: ({id}) => ({childMemberId: id('Maya')}),
    stored: ({state, id}) => expect(getCardByMemberId(state(), id('Maya'))?.status).toBe('ACTIVE'),
    error: 'failure',
    modal: LOCK_CARD_ERROR_MODAL,
  },
  orderPhysicalCard: {
    run: ({id, world}) =>
      orderPhysicalCard({childId: id('Noah'), addressIdShipTo: world.addresses[0].addressId}),
    request: 'POST /cards/physical-card',
    sends: ({id, world}) => ({childId: id('Noah'), addressIdShipTo: world.addresses[0].addressId}),
    stored: ({state, id}) => {
      const cards = selectPhysicalCardsByMemberId(state(), id('Noah')) ?? []
      // Ordering leaves the present card usable: it stays ACTIVE and the new one follows as
      // ORDERED.
      expect(cards.map((card) => card.physicalCardStatus)).toEqual(['ACTIVE', 'ORDERED'])
      expect(cards[1]).not.toHaveProperty('user')
      expect(cards[1]).not.toHaveProperty('card')
    },
    modal: GENERIC_ERROR_MODAL,
  },
  activateCard: {
    // The copy is pushed behind the original, so `physicalCard('Noah')`, which takes the first
    // match, still finds the old card. `void` drops the number that push returns.
    prepare: ({world, physicalCard}) =>
      void world.physicalCards.push({
        ...physicalCard('Noah'),
        physicalCardId: 'successor',
        physicalCardStatus: 'ORDERED',
        pinCode: '4711',
      }),
    run: () => activateCard({cardId: 'successor', pinCode: '4711'}),
    request: 'POST /cards/successor/activate',
    // The card's id travels in the path, so the body holds just the PIN.
    sends: () => ({pinCode: '4711'}),
    // One entry only: the successor is active and its predecessor is no longer listed.
    stored: (family) => expect(held(family, 'Noah')).toEqual(['ACTIVE']),
  },
  changePhysicalCardStatus: {
    run: ({id, physicalCard}) =>
      changePhysicalCardStatus(id('Noah'), {
        physicalCardId: physicalCard('Noah').physicalCardId,
        replacementReason: 'DEFAULT_LOCK',
      }),
    request: statusPath,
    sends: () => ({replacementReason: 'DEFAULT_LOCK'}),
    stored: (family) => expect(physical(family, 'Noah').physicalCardStatus).toBe('FROZEN'),
    modal: LOCK_CARD_ERROR_MODAL,
  },
  requestNewPhysicalCard: {
    run: ({id, physicalCard}) =>
      requestNewPhysicalCard(id('Noah'), {
        physicalCardId: physicalCard('Noah').physicalCardId,
        replacementReason: 'LOST_STOLEN',
        reissue: true,
      }),
    request: statusPath,
    // Goes to the same path as a lock; the reason and `reissue` make it a replacement.
    sends: () => ({replacementReason: 'LOST_STOLEN', reissue: true}),
    // The lost card stays in the list, locked, ahead of the one on its way.
    stored: (family) => expect(held(family, 'Noah')).toEqual(['FROZEN', 'ORDERED']),
    modal: GENERIC_ERROR_MODAL,
  },
  reportLostOrStolenMissingDate: {
    // A replacement without a missing date has to exist before the date can be reported.
    prepare: ({physicalCard}) =>
      physicalCard('Noah').physicalCardReplacements.push({
        requestedAt: '2026-03-01T10:00:00.000Z',
        userType: 'Parent',
        replacementReason: 'LOST_STOLEN',
      }),
    run: ({physicalCard}) =>
      reportLostOrStolenMissingDate({
        missingDate: '2026-02-28',
        physicalCardId: physicalCard('Noah').physicalCardId,
      }),
    request: ({physicalCard}) =>
      `PATCH /cards/physical-card/${physicalCard('Noah').physicalCardId}/missingDate`,
    // The key is all lower case in the request, unlike `missingDate` in the store.
    sends: () => ({missingdate: '2026-02-28'}),
    // An array must match in length too, so the date has to land on the existing replacement and
    // not on a second one.
    stored: (family) =>
      expect(physical(family, 'Noah').physicalCardReplacements).toMatchObject([{missingDate: '2026-02-28'}]),
    modal: GENERIC_ERROR_MODAL,
  },
})
