/*
 * Checks the two hooks around the trivia bookmark through the store. The first test stores a
 * bookmark of a given age, mounts useChildTriviaBookmark and expects three things together or not
 * at all: a modal, a load and the bookmark's removal. The second sends application statuses to
 * useKeepTriviaBookmark by hand and reads the store after each.
 */
import type {ComponentProps} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {act, renderHook} from '@testing-library/react-native'
import {ModalContext} from '@/overlays/modal-slot/ModalContext'
import {appState, type AppStateStatus} from '@/platform/appState'
import {setStorageItem} from '@/store/storage/actions'
import {signedInAs, storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {useChildTriviaBookmark} from './useChildTriviaBookmark'
import {useKeepTriviaBookmark} from './useKeepTriviaBookmark'

const mockLoad = jest.fn()
// loadPlay returns the mock itself, so dispatching it calls mockLoad. The arrow reads mockLoad
// late because jest lifts this call above the const.
jest.mock('@/store/play/actions', () => ({loadPlay: () => mockLoad}))

const MINUTE = 60_000
const HOUR = 60 * MINUTE

/**
 * A negative age dates the bookmark in the future. The cases share mockLoad, so it is cleared
 * before the hook mounts.
 */
const open = (age: number, ...hours: number[]) => {
  const date = new Date(Date.now() - age).toISOString()
  const store = storeAfter(
    ...signedInAs({memberId: 'Lou'}),
    setStorageItem({key: 'triviaBookmark', value: {triviaId: 'goals', triviaTitle: 'Goals', date}}),
  )
  const Store = storeWrapper(store)
  const openModal = jest.fn()
  mockLoad.mockClear()
  renderHook(() => useChildTriviaBookmark(...hours), {
    wrapper: ({children}) => (
      <Store>
        <ModalContext value={{openModal, closeModal: () => {}, isModalOpen: false}}>{children}</ModalContext>
      </Store>
    ),
  })
  return {openModal, isKept: !!store.getState().storage.data.triviaBookmark}
}

// Hours are counted whole: a day less a minute is 23, which [0, 24] takes and [24] refuses; a day
// and a minute is 24, and it is the other way round. With [24] alone the upper bound is the
// default 999, itself excluded.
test.each<[string, number, number[], boolean]>([
  ['a day less a minute, at home', 24 * HOUR - MINUTE, [0, 24], true],
  ['a day, at home', 24 * HOUR + MINUTE, [0, 24], false],
  ['a day less a minute, in Play', 24 * HOUR - MINUTE, [24], false],
  ['a day, in Play', 24 * HOUR + MINUTE, [24], true],
  ['six weeks, in Play', 999 * HOUR + MINUTE, [24], false],
  ['a clock that was set back', -MINUTE, [0, 24], false],
])('a trivia left for %s', (_, age, hours, isOffered) => {
  const {openModal, isKept} = open(age, ...hours)
  expect(openModal).toHaveBeenCalledTimes(isOffered ? 1 : 0)
  expect(mockLoad).toHaveBeenCalledTimes(isOffered ? 1 : 0)
  expect(isKept).toBe(!isOffered)
})

test('an open trivia is remembered while the application is away', () => {
  // Holds the listener that the hook subscribes, so that the test can send it statuses.
  let tell: (status: AppStateStatus) => void = () => {}
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    tell = listener
    return () => {}
  })
  const store = storeAfter(
    setStorageItem({key: 'triviaBookmark', value: {triviaId: 'old', triviaTitle: 'Old', date: ''}}),
  )
  const bookmark = () => store.getState().storage.data.triviaBookmark
  const Store = storeWrapper(store)
  const isFocused = jest.fn(() => true)
  const navigation = {isFocused} as unknown as ComponentProps<typeof NavigationContext>['value']
  renderHook(() => useKeepTriviaBookmark('goals', 'Goals'), {
    wrapper: ({children}) => (
      <NavigationContext value={navigation}>
        <Store>{children}</Store>
      </NavigationContext>
    ),
  })
  // Mounting alone has cleared the old bookmark, before any status was sent.
  expect(bookmark()).toBeUndefined()
  act(() => tell('background'))
  expect(bookmark()).toMatchObject({triviaId: 'goals', triviaTitle: 'Goals'})
  act(() => tell('active'))
  expect(bookmark()).toBeUndefined()

  // Its results lie above it.
  isFocused.mockReturnValue(false)
  act(() => tell('background'))
  expect(bookmark()).toBeUndefined()
})
