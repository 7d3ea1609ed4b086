import {render} from '@testing-library/react-native'
import {Provider} from 'react-redux'
import {i18n, startI18n} from '@/core/texts/i18nClient'
import {LanguageProvider} from '@/core/texts/LanguageProvider'
import {createAppStore} from '@/store/store'
import {CardLockInfoMessage} from './CardLockInfoMessage'

beforeAll(startI18n)

const ALL = 'Your card(s) have been locked and you cannot use them for purchases or receive any money.'
const DIGITAL = 'Your digital card has been locked, but you can continue to use your physical card.'
const PHYSICAL = 'Your physical card has been locked, but you can continue to use your digital card.'

test.each([
  ['ACTIVE', [], undefined],
  ['ACTIVE', ['ACTIVE', 'FROZEN'], undefined],
  ['ACTIVE', ['FROZEN', 'FROZEN'], PHYSICAL],
  ['CANCELLED', ['ACTIVE'], DIGITAL],
  ['CANCELLED', ['FROZEN'], ALL],
  ['CANCELLED', [], ALL],
])('a digital card %s with physical ones %p', async (status, physicalStatuses, message) => {
  const {store} = createAppStore()
  const physicalCards = physicalStatuses.map((_, index) => `p${index}`)
  const kid = {memberId: 'kid', userType: 'Child', card: 'digital', physicalCards}
  store.dispatch({type: 'MEMBERS/SET_MEMBERS', payload: {kid}})
  store.dispatch({type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload: {memberId: 'kid', userType: 'Child'}})
  store.dispatch({type: 'CARDS/SET_CARDS', payload: {digital: {accountId: 'digital', status}}})
  store.dispatch({
    type: 'PHYSICAL_CARDS/SET_PHYSICAL_CARDS',
    payload: Object.fromEntries(
      physicalStatuses.map((physicalCardStatus, index) => [`p${index}`, {physicalCardStatus}]),
    ),
  })
  const screen = await render(
    <Provider store={store as never}>
      <LanguageProvider i18n={i18n}>
        <CardLockInfoMessage />
      </LanguageProvider>
    </Provider>,
  )
  if (message) expect(screen.getByText(message)).toBeTruthy()
  else expect(screen.toJSON()).toBeNull()
})
