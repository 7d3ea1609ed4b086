/*
 * Plays a trivia through as a child, with the real store, navigation and bottom sheet, while
 * saving is replaced by a spy. It checks that the game waits for the saved answers, starts over
 * when its questions change, and sends the answers in the order in which they were given. Timers
 * are faked, so each press is followed by a jump in time that lets animations and promises finish.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {navigationRef} from '@/routing/navigationRef'
import {BottomSheetProvider} from '@/overlays/bottom-sheet/BottomSheetProvider'
import {playService} from '@/store/play/service'
import {UserType} from '@/store/members/types'
import {partialAction, signedInAs, storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {TriviaResultsScreen} from '../results/TriviaResultsScreen'
import {TriviaScreen} from './TriviaScreen'

beforeEach(() => jest.useFakeTimers())
// Restored after each test, so that faked time doesn't reach beyond it.
afterEach(() => jest.useRealTimers())

const Stack = createStackNavigator()
/**
 * The async variant also lets promises resolve between timers; `act` applies the updates that
 * follow from them.
 */
const settle = (time = 3000) => act(() => jest.advanceTimersByTimeAsync(time))
/**
 * Finds buttons by role and accessible name, so a button that isn't there fails the test at once.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', {name}))
  await settle()
}

/** The right answer to each question is "Yes", by an entry of its own. */
const contentOf = (...questions: string[]) =>
  partialAction({
    type: 'GET_PLAY_DATA_SUCCESS',
    payload: {
      categories: {},
      trivias: {
        goals: {triviaId: 'goals', title: 'Goals', summary: 'Aim!', lessons: [], questions, tips: []},
      },
      questions: Object.fromEntries(
        questions.map((id) => [
          id,
          {title: id, explanation: '', correctAnswer: 'right', answers: ['yes', 'no']},
        ]),
      ),
      answers: {right: {title: 'Yes'}, yes: {title: 'Yes'}, no: {title: 'No'}},
      lessons: {},
      tips: {},
      triviaOrder: ['goals'],
    },
  })

/**
 * Without `cmsAnswerIds` the child's saved answers are still unknown, which is the state that the
 * test begins in. The store is returned so that a test can dispatch what arrives later.
 */
const open = (cmsAnswerIds?: string[]) => {
  const store = storeAfter(...signedInAs({memberId: 'Lou', userType: UserType.Child, cmsAnswerIds}))
  const Store = storeWrapper(store)
  const params = {triviaId: 'goals', triviaTitle: 'Goals', childMemberId: 'Lou'}
  render(
    <Store>
      <BottomSheetProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="Trivia" component={TriviaScreen} initialParams={params} />
            <Stack.Screen name="TriviaResults" component={TriviaResultsScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </BottomSheetProvider>
    </Store>,
  )
  return store
}

test('a trivia waits for what was saved, and begins anew when its questions change', async () => {
  const save = jest.spyOn(playService, 'saveCmsAnswerIds').mockResolvedValue(undefined)
  const store = open()
  act(() => void store.dispatch(contentOf('Old?')))
  // The content is there but the saved answers aren't, so the start page must not show yet.
  expect(screen.queryByText('Ready to test your skills?')).toBeNull()
  act(
    () =>
      void store.dispatch({
        type: 'CHILDREN/GET_CHILD_TRIVIA_ANSWERS_SUCCESS',
        memberId: 'Lou',
        cmsAnswerIds: [],
      }),
  )
  // There are no lessons, so the start page is the first step and its button leads straight to the
  // question.
  await press("Let's Go!")
  expect(screen.getByText('Old?')).toBeTruthy()

  // New question ids give `TriviaPages` another key, so it mounts afresh and is back at the start
  // page. The ids are whole numbers in falling order on purpose: an object would list "10" before
  // "20" and the answers would come out as yes, no.
  act(() => void store.dispatch(contentOf('20', '10')))
  await press("Let's Go!")
  expect(screen.queryByText('Old?')).toBeNull()
  // Picks an answer, pulls up the sheet, which is found as the button that isn't expanded, and
  // presses the button inside it.
  const answer = async (name: string, next: string) => {
    await press(name)
    fireEvent.press(screen.getByRole('button', {expanded: false}))
    await settle()
    await press(next)
  }
  await answer('No', 'Next Question')
  await answer('Yes', 'Finish')
  await settle()
  // As they were given, not by the questions' ids.
  expect(save).toHaveBeenCalledWith(['no', 'yes'])
  // The summary of the trivia stands for the results, which must have opened after the save.
  expect(screen.getByText('Aim!')).toBeTruthy()
})
