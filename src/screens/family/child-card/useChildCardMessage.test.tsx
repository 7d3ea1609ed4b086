/*
 * Checks which status line a parent gets by rendering the hook inside a small text component over
 * a prepared store. Each table row overrides a few circumstances, show turns them into flags,
 * cards, reports and members, and the row's pattern is matched against the text. Some rows set
 * several conditions at once, which pins down their order of precedence.
 */
import {Text} from 'react-native'
import {screen} from '@testing-library/react-native'
import type {CardStatus} from '@/store/cards/types'
import type {Member} from '@/store/members/types'
import type {CardReplacement, PhysicalCardsMap} from '@/store/physicalCards/types'
import {renderWithStore, storeAfter, withFlags} from '@/store/testing/renderWithStore'
import {useChildCardMessage} from './useChildCardMessage'

/**
 * Activated, signed in and holding both kinds of card, so that a row has to state only what
 * differs.
 */
const noah: Partial<Member> = {
  memberId: 'noah',
  userType: 'Child',
  firstName: 'Noah',
  registrationStatus: 'activated',
  lastLogin: '2026-01-01T10:00:00.000Z',
  card: 'digital',
  physicalCards: ['physical'],
}

/**
 * The map key, the physicalCardId and the entry in noah's physicalCards are the same id, which
 * ties the report to him.
 */
const reported = (replacementReason: CardReplacement): PhysicalCardsMap => ({
  physical: {
    physicalCardId: 'physical',
    memberId: 'noah',
    physicalCardStatus: 'FROZEN',
    physicalCardReplacements: [{userType: 'Child', replacementReason}],
  },
})

const StatusLine = () => <Text testID="line">{useChildCardMessage('noah')}</Text>

interface Circumstances {
  child?: Partial<Member>
  reason?: CardReplacement
  status?: CardStatus
  hasPhysicalCards?: boolean
}

/**
 * The digital card is CANCELLED unless a row says otherwise, so the report rows have a locked card
 * as well and show that the report wins. A row can also take a default away: spreading lastLogin:
 * undefined overwrites the date.
 */
const show = ({child = {}, reason, status = 'CANCELLED', hasPhysicalCards = true}: Circumstances) => {
  renderWithStore(
    <StatusLine />,
    storeAfter(
      withFlags({PHYSICAL_CARD_FEATURE: hasPhysicalCards}),
      {type: 'CARDS/SET_CARDS', payload: {digital: {accountId: 'digital', status}}},
      {type: 'PHYSICAL_CARDS/SET_PHYSICAL_CARDS', payload: reason ? reported(reason) : {}},
      {type: 'MEMBERS/SET_MEMBERS', payload: {noah: {...noah, ...child}}},
    ),
  )
  return screen.getByTestId('line')
}

test.each<[string, Circumstances, RegExp]>([
  ['a child who never signed in', {child: {lastLogin: undefined}, reason: 'LOST_STOLEN'}, /hasn’t signed in/],
  ['a lost card, though it is locked too', {reason: 'LOST_STOLEN'}, /lost or stolen/],
  ['an unauthorised transaction', {reason: 'UNAUTHORIZED_TRANSACTIONS'}, /unauthorized transaction/],
  [
    'no report without physical cards',
    {reason: 'LOST_STOLEN', hasPhysicalCards: false},
    /^Noah's card is locked/,
  ],
  ['an invitation that is pending', {child: {registrationStatus: 'invited'}, status: 'ACTIVE'}, /^$/],
  ['nothing while all is well', {status: 'ACTIVE'}, /^$/],
])('the status line tells of %s', (_, circumstances, line) => {
  // Where the hook returns null the Text element is still rendered, so /^$/ matches an empty line,
  // not a missing one.
  expect(show(circumstances)).toHaveTextContent(line)
})
