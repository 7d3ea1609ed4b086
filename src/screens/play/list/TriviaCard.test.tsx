/*
 * Presses a trivia card as a child or a parent and checks where that leads and whether it is
 * tracked as locked. Three trivias stand for the three states: "done" is answered, "next" follows
 * it in the order, "later" comes after that. The press helper does the whole round and leaves the
 * modal on screen if one was opened, so a test can go on pressing inside it.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {navigate} from '@/routing/navigation'
import {ModalContext} from '@/overlays/modal-slot/ModalContext'
import {analyticsService} from '@/core/analytics/analyticsService'
import {UserType} from '@/store/members/types'
import {selectTriviaByTriviaId} from '@/store/play/selectors'
import {signedInAs, storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {TriviaCard} from './TriviaCard'

// Navigation is replaced by a recorder; the routes it was called with are the result that the
// tests compare.
jest.mock('@/routing/navigation', () => ({navigate: jest.fn()}))
const trackEvent = jest.spyOn(analyticsService, 'trackEvent')

/**
 * Each trivia has one question, named after it: "done" asks "done?".
 */
const trivia = (triviaId: string) => ({triviaId, title: triviaId, questions: [`${triviaId}?`]})
const content = {
  trivias: {done: trivia('done'), next: trivia('next'), later: trivia('later')},
  questions: {'done?': {answers: ['yes']}, 'next?': {answers: []}, 'later?': {answers: []}},
  triviaOrder: ['done', 'next', 'later'],
  categories: {},
  answers: {},
  lessons: {},
  tips: {},
}

/**
 * By default the child has given the answer "yes", which completes "done" alone and makes "next"
 * the one to play.
 */
const press = (triviaId: string, userType: UserType, answers = ['yes'], order = content.triviaOrder) => {
  // Clears the calls of earlier presses, as the helper reads the first tracked event and all of
  // the navigations.
  jest.clearAllMocks()
  const child = {memberId: 'Lou', userType: UserType.Child, cmsAnswerIds: answers}
  const store = storeAfter(
    ...(userType === 'Child' ? signedInAs(child) : signedInAs({memberId: 'Ann', userType}, child)),
    {type: 'GET_PLAY_DATA_SUCCESS', payload: {...content, triviaOrder: order}},
  )
  const openModal = jest.fn()
  const slot = {openModal, closeModal: () => {}, isModalOpen: false}
  const Store = storeWrapper(store)
  render(
    <Store>
      <ModalContext value={slot}>
        <TriviaCard
          trivia={selectTriviaByTriviaId(store.getState(), triviaId)!}
          number={1}
          childMemberId="Lou"
        />
      </ModalContext>
    </Store>,
  )
  fireEvent.press(screen.getByRole('button'))
  // Each call has one argument, so flattening the calls gives the modal itself, or undefined if
  // none was opened.
  const [modal] = openModal.mock.calls.flat()
  // The card goes before the modal is drawn by itself, so later queries for buttons find those of
  // the modal alone.
  screen.unmount()
  if (modal) render(<ModalContext value={slot}>{modal.component}</ModalContext>)
  // The route name is dropped from each navigation; what remains is the screen and its params.
  return {
    opened: jest.mocked(navigate).mock.calls.map(([, params]) => params),
    locked: trackEvent.mock.calls[0][1]?.locked,
  }
}

const overview = (triviaId: string) => ({
  screen: 'TriviaOverview',
  params: {triviaId, childMemberId: 'Lou'},
})
const play = (triviaId: string) => ({
  screen: 'Trivia',
  params: {triviaId, triviaTitle: triviaId, childMemberId: 'Lou'},
})

test.each([
  ['Child', 'done', overview('done')],
  ['Child', 'next', play('next')],
  ['Parent', 'done', overview('done')],
  ['Parent', 'later', overview('later')],
] as const)('a %s presses a trivia that is %s', (userType, triviaId, opened) => {
  expect(press(triviaId, userType)).toEqual({opened: [opened], locked: false})
})

// The press itself navigates nowhere, so the first recorded navigation is the one made by the
// modal's button.
test('a locked trivia leads to the one that has to come first', () => {
  expect(press('later', 'Child')).toEqual({opened: [], locked: true})
  fireEvent.press(screen.getByRole('button', {name: "Let's Go!"}))
  expect(jest.mocked(navigate).mock.calls[0][1]).toEqual(play('next'))
})

// "later" is still among the trivias, but the order ends at "done", which is completed. No trivia
// is next, and the modal has just its closing button.
test('a trivia that no order names yet leads nowhere', () => {
  expect(press('later', 'Child', ['yes'], ['done'])).toEqual({opened: [], locked: true})
  expect(screen.getByText("This trivia isn't available yet.")).toBeTruthy()
  expect(screen.getAllByRole('button')).toHaveLength(1)
})
