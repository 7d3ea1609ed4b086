/*
 * Feeds made-up navigation states to `useScreenReports` and counts how often the focus was sent to
 * a page or to a tab. The hook remembers the last screen between reports, so the order of the
 * expectations matters.
 */
import {renderHook} from '@testing-library/react-native'
import {followPage, followTab} from '@/overlays/focus/moveFocus'
import {navigationRef} from '@/routing/navigationRef'
import {storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {useScreenReports} from './useScreenReports'

jest.mock('@/overlays/focus/moveFocus')

/**
 * Nests the names: the first becomes a route whose state holds the next. Without an `index` the
 * hook takes route 0.
 */
const stateOf = ([name, ...inner]: string[]): object => ({
  routes: [{name, state: inner.length > 0 ? stateOf(inner) : undefined}],
})

test('a screen reader is led to a new screen and back, but stays on the tab that was pressed', () => {
  const {report} = renderHook(() => useScreenReports(), {wrapper: storeWrapper(storeAfter())}).result.current
  const after = (...path: string[]) => {
    jest.clearAllMocks()
    jest.spyOn(navigationRef, 'getRootState').mockReturnValue(stateOf(path) as never)
    report()
    return [jest.mocked(followPage).mock.calls.length, jest.mocked(followTab).mock.calls.length]
  }
  // Nothing was focused before, so nothing is moved.
  expect(after('AppTabNavigator', 'ParentHome')).toEqual([0, 0])
  expect(after('AppTabNavigator', 'ParentEarn')).toEqual([0, 1])
  expect(after('SendMoneyStack', 'SendMoney')).toEqual([1, 0])
  expect(after('AppTabNavigator', 'ParentEarn')).toEqual([1, 0])
})
