import {act, screen} from '@testing-library/react-native'
import {selectEarnScreenData} from '@/store/earn/historySelectors'
import {useAppSelector} from '@/store/hooks'
import {partialAction, renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {ActiveWeek} from './ActiveWeek'

const loading = {reload: async () => undefined, isWaiting: true, isMissing: true, isLost: false}
const Week = () => {
  const [week] = useAppSelector((state) => selectEarnScreenData(state, 'Noah'))
  return <ActiveWeek childMemberId="Noah" week={week} isSeen={false} loading={loading} />
}

const child = {memberId: 'Noah', userType: 'Child'} as const
const CLAIMS = /hasn’t set up any|Set Allowance|Add a Task/

test.each([
  ['a parent', signedInAs({memberId: 'Claire', userType: 'Parent'}, child), ['Set Allowance', 'Add a Task']],
  ['a child', signedInAs(child), [expect.stringContaining('hasn’t set up any')]],
])('%s reads that nothing is set up once both answers say so', (_, actions, claims) => {
  const claimed = () => screen.queryAllByText(CLAIMS).map(({props}) => props.children)
  const store = renderWithStore(<Week />, storeAfter(...actions))
  expect(claimed()).toEqual([])
  const tell = (action: Parameters<typeof partialAction>[0]) =>
    act(() => void store.dispatch(partialAction(action)))
  tell({type: 'CHILDREN/SET_CHILD_ALLOWANCE_ID', memberId: 'Noah'})
  expect(claimed()).toEqual([])
  tell({type: 'CHILDREN/SET_CHILD_TASK_PAYOUT_IDS', payload: {memberId: 'Noah', taskPayoutIds: []}})
  expect(claimed()).toEqual(claims)
})
