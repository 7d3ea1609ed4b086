/*
 * Checks what the active week shows while its allowance and tasks are being read, when reading
 * fails, and once they are known. The wrapper takes the week from a real store, while the loading
 * stage is passed in by hand, so a case can combine any stage with any set of answers.
 */
import {act, screen} from '@testing-library/react-native'
import {selectEarnScreenData} from '@/store/earn/historySelectors'
import {useAppSelector} from '@/store/hooks'
import type {Loading} from '@/store/requests/useLoadOnOpen'
import {partialAction, renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {ActiveWeek} from './ActiveWeek'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The inner function stands for the unsubscribe call that a listener hands back.
  useNavigation: () => ({addListener: () => () => {}}),
}))

const Week = ({stage, isSeen = true}: Pick<Loading, 'stage'> & {isSeen?: boolean}) => {
  const [week] = useAppSelector((state) => selectEarnScreenData(state, 'Noah'))
  const loading = {stage, reload: async () => undefined}
  return <ActiveWeek childMemberId="Noah" week={week} isSeen={isSeen} loading={loading} />
}

const child = {memberId: 'Noah', userType: 'Child'} as const
const asParent = signedInAs({memberId: 'Claire', userType: 'Parent'}, child)
const noAllowance = partialAction({type: 'CHILDREN/SET_CHILD_ALLOWANCE_ID', memberId: 'Noah'})
const noTasks = partialAction({
  type: 'CHILDREN/SET_CHILD_TASK_PAYOUT_IDS',
  payload: {memberId: 'Noah', taskPayoutIds: []},
})
/**
 * Texts come back in the order they are rendered, so comparing them with a list also pins the
 * order of the cards.
 */
const textsLike = (pattern: RegExp) => screen.queryAllByText(pattern).map(({props}) => props.children)

test.each([
  ['a parent', asParent, /Set Allowance/],
  ['a child', signedInAs(child), /hasn’t set up any/],
])('%s reads that nothing is set up once both answers say so', (_, actions, claim) => {
  const store = renderWithStore(<Week stage="waiting" />, storeAfter(...actions))
  // The claim has to be absent before each answer, which covers both the empty store and the state
  // where the allowance alone is known.
  for (const answer of [noAllowance, noTasks]) {
    expect(textsLike(claim)).toEqual([])
    act(() => void store.dispatch(answer))
  }
  expect(textsLike(claim)).toHaveLength(1)
})

// The last two cases differ by the task answer alone: without it a retry is offered, with it the
// failed reading goes unmentioned.
test.each([
  ['is being read', 'waiting', [], ['ALLOWANCE', 'Add a Task', 'ACTIVE']],
  ['couldn’t be read', 'late', [], ['Add a Task', 'Uh oh!']],
  ['is known by half', 'late', [noAllowance], ['Set Allowance', 'Add a Task', 'Uh oh!']],
  ['is known, and couldn’t be read again', 'late', [noAllowance, noTasks], ['Set Allowance', 'Add a Task']],
] as const)('a parent can add a task while the week %s', (_, stage, known, cards) => {
  renderWithStore(<Week stage={stage} />, storeAfter(...asParent, ...known))
  expect(textsLike(/^(Set Allowance|Add a Task|ALLOWANCE|ACTIVE|Uh oh!)$/)).toEqual(cards)
})

// Both answers are in the store here, so the figures depend on whether the week was seen.
test.each([
  ['that has been seen keeps its figures', true, ['$0.00']],
  ['that nobody has seen is grey from the first frame', false, []],
] as const)('while it is read, a week %s', (_, isSeen, figures) => {
  renderWithStore(<Week stage="waiting" isSeen={isSeen} />, storeAfter(...asParent, noAllowance, noTasks))
  expect(textsLike(/^\$/)).toEqual(figures)
})
