/*
 * Checks how the selectors order a child's cards, weigh the reports on them and find one by its
 * id. Each test builds a small state with `family`, puts reports made by `report` on its cards
 * where they matter, and hands that state to the selectors. The times of the reports carry the
 * meaning, since the selectors sort by them.
 */
import type {RootState} from '../types'
import {
  getLatestPhysicalCardReplacement,
  selectCardById,
  selectCardsByMemberId,
  selectDateMissingIsSet,
  selectHasAllLockedCard,
  selectHasChildReportCard,
} from './selectors'
import type {PhysicalCard, PhysicalCardReplacement} from './types'

const report = (userType: string, replacementReason: string, requestedAt: string) =>
  ({userType, replacementReason, requestedAt}) as PhysicalCardReplacement

/**
 * Builds a state with the one child `kid`, whose plastic cards get the ids p1, p2 and so on by
 * position and whose digital card is `a` with the given status. Without `cards` the child has no
 * list of ids at all, which the selectors tell apart from an empty one.
 */
const family = (cards: Partial<PhysicalCard>[] | undefined, status = 'ACTIVE') => {
  const ids = cards?.map((_, index) => `p${index + 1}`)
  const physicalCards = Object.fromEntries(
    (ids ?? []).map((id, index) => [id, {physicalCardId: id, ...cards?.[index]}]),
  )
  const members = {kid: {memberId: 'kid', userType: 'Child', card: 'a', physicalCards: ids}}
  return {members, physicalCards, cards: {a: {accountId: 'a', status}}, addresses: {}} as unknown as RootState
}

test('cards are listed from the last physical one to the digital one', () => {
  const state = family([{physicalCardStatus: 'FROZEN'}, {physicalCardStatus: 'ORDERED'}], 'CANCELLED')
  const cards = selectCardsByMemberId(state, 'kid')
  expect(cards?.map((card) => card.physicalCardId ?? card.accountId)).toEqual(['p2', 'p1', 'a'])
  // The very same array must come back for the same state, which holds through the memoised
  // selector.
  expect(selectCardsByMemberId(state, 'kid')).toBe(cards)
  expect(selectHasAllLockedCard(state, 'kid')).toBe(true)
  // The digital card is ACTIVE here, so not all of the listed cards are locked.
  expect(selectHasAllLockedCard(family([]), 'kid')).toBe(false)
  expect(selectCardsByMemberId(family(undefined), 'kid')).toBeUndefined()
})

test('the first report on a card decides who reported it', () => {
  const early = report('Parent', 'LOST_STOLEN', '2026-03-01T10:00:00Z')
  const late = report('Child', 'UNAUTHORIZED_TRANSACTIONS', '2026-03-01T11:00:00Z')
  const frozen = (...physicalCardReplacements: PhysicalCardReplacement[]) =>
    family([{physicalCardStatus: 'FROZEN', physicalCardReplacements}])
  const reported = (...reports: PhysicalCardReplacement[]) =>
    selectHasChildReportCard(frozen(...reports), 'kid', 'UNAUTHORIZED_TRANSACTIONS')
  expect(reported(late)).toBe(true)
  // The later report is passed first, so this also shows that the time decides and not the
  // position: the parent's, an hour earlier, wins.
  expect(reported(late, early)).toBe(false)

  // But a loss counts whenever it was reported.
  const loss = {...report('Child', 'LOST_STOLEN', '2026-03-01T12:00:00Z'), missingDate: '2026-03-01'}
  const state = frozen(late, loss)
  expect(selectHasChildReportCard(state, 'kid', 'LOST_STOLEN')).toBe(true)
  expect(selectDateMissingIsSet(state, 'kid')).toBe(true)
  // The child's report isn't about a loss, so the parent's is the newest word on it.
  expect(selectHasChildReportCard(frozen(early, late), 'kid', 'LOST_STOLEN')).toBe(false)
})

test.each([
  ['while a replacement is on its way', ['Child lost'], true],
  ['and no more once a parent has reported it, too', ['Child lost', 'Parent lost'], false],
  ['and no more once a parent has said that the card doesn’t work', ['Child lost', 'Parent damaged'], false],
  ['whatever else a parent has reported', ['Child lost', 'Parent unauthorized'], true],
  ['and again when the child loses it again', ['Child lost', 'Parent damaged', 'Child lost'], true],
])('a loss that the child has reported is told %s', (_, reports, isTold) => {
  const reasons = {lost: 'LOST_STOLEN', damaged: 'DAMAGED', unauthorized: 'UNAUTHORIZED_TRANSACTIONS'}
  const physicalCardReplacements = reports.map((each, index) => {
    const [who, what] = each.split(' ')
    // The position sets the hour: the first report is made at 10:00, the second at 11:00, the
    // third at 12:00.
    return report(who, reasons[what as keyof typeof reasons], `2026-03-01T1${index}:00:00Z`)
  })
  const lost: Partial<PhysicalCard> = {physicalCardStatus: 'FROZEN', physicalCardReplacements}
  const isToldOf = (...cards: Partial<PhysicalCard>[]) =>
    selectHasChildReportCard(family(cards), 'kid', 'LOST_STOLEN')
  // The second card is still ORDERED and is left out, so the lost one alone decides.
  expect(isToldOf(lost, {physicalCardStatus: 'ORDERED'})).toBe(isTold)
  // With no card handed out there is nothing to tell, though `every` would hold for an empty list.
  expect(isToldOf({physicalCardStatus: 'ORDERED'})).toBe(false)
})

test('a report without a readable time counts as made now', () => {
  // This time can't be parsed, so the report is sorted as made now, behind the one from the past.
  const unreadable = report('Child', 'DAMAGED', 'yesterday')
  const past = report('Parent', 'LOST_STOLEN', '2026-03-01T10:00:00Z')
  const card = {physicalCardReplacements: [unreadable, past]} as PhysicalCard
  expect(getLatestPhysicalCardReplacement(card)).toBe(past)
})

test('a card found by its id tells its kind and status', () => {
  const state = family([{physicalCardStatus: 'FROZEN'}])
  expect(selectCardById(state, 'p1')).toMatchObject({type: 'PHYSICAL', status: 'FROZEN'})
  // The digital card in the state has no `type`, so DIGITAL comes from the selector's default.
  expect(selectCardById(state, 'a')).toMatchObject({type: 'DIGITAL', status: 'ACTIVE'})
  expect(selectCardById(state, 'nobody')).toBeUndefined()
})
