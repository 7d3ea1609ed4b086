import {Text} from 'react-native'
import {render, screen} from '@testing-library/react-native'
import {Provider} from 'react-redux'
import {legacy_createStore as createStore} from 'redux'
import {i18n, startI18n} from '@/core/texts/i18nClient'
import {LanguageProvider} from '@/core/texts/LanguageProvider'
import {rootReducer} from '@/store/rootReducer'
import {useChildCardMessage} from './useChildCardMessage'

beforeAll(startI18n)

const noah = {
  memberId: 'noah',
  userType: 'Child',
  firstName: 'Noah',
  registrationStatus: 'activated',
  lastLogin: '2026-01-01T10:00:00.000Z',
  card: 'digital',
  physicalCards: ['physical'],
}

const reported = (replacementReason: string) => ({
  physical: {
    physicalCardId: 'physical',
    memberId: 'noah',
    physicalCardStatus: 'FROZEN',
    physicalCardReplacements: [{userType: 'Child', replacementReason}],
  },
})

const StatusLine = () => <Text testID="line">{useChildCardMessage('noah')}</Text>

const show = ({child = {}, reason = '', status = 'CANCELLED', hasPhysicalCards = true}) => {
  const store = createStore(rootReducer)
  const put = (type: string, payload: object) => store.dispatch({type, payload})
  put('APP_CONFIG/GET_CONFIG_SUCCESS', {data: {FEATURE_FLAGS: {PHYSICAL_CARD_FEATURE: hasPhysicalCards}}})
  put('CARDS/SET_CARDS', {digital: {accountId: 'digital', status}})
  if (reason) put('PHYSICAL_CARDS/SET_PHYSICAL_CARDS', reported(reason))
  put('MEMBERS/SET_MEMBERS', {noah: {...noah, ...child}})
  render(
    <Provider store={store}>
      <LanguageProvider i18n={i18n}>
        <StatusLine />
      </LanguageProvider>
    </Provider>,
  )
  return screen.getByTestId('line')
}

test.each([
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
  expect(show(circumstances)).toHaveTextContent(line)
})
