/*
 * Checks what HeaderView draws and calls for different route parameters. Each test renders it
 * through show with a fake navigation object, then looks at roles and names on the screen or at
 * the recorded calls.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import type {StackHeaderProps} from '@react-navigation/stack'
import type {HeaderParams} from '@/routing/headerParams'
import {HeaderView} from './HeaderView'

/**
 * Shared by all tests. isFocused answers yes, because the default back and close handlers do
 * nothing on a screen without focus.
 */
const navigation = {isFocused: () => true, goBack: jest.fn(), pop: jest.fn(), navigate: jest.fn()}

const show = (params?: HeaderParams) =>
  render(
    <HeaderView
      navigation={navigation as unknown as StackHeaderProps['navigation']}
      route={{key: 'k', name: 'SendMoney', params}}
      userBalance={12.5}
    />,
  )

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

const title = {showHeaderTitleContent: true}

test.each([
  ['its name, spelled apart', {}, 'Send Money'],
  ['the same for an empty title', {headerTitle: ''}, 'Send Money'],
  ['its own title', {headerTitle: 'Allowance'}, 'Allowance'],
])('a screen is headed by %s', (_, params, text) => {
  show({...title, ...params})
  expect(screen.getByRole('header')).toHaveTextContent(text)
})

// The route's params are undefined here, so this also covers the fallback to an empty object.
test('without parameters there is nothing but the band', () => {
  show()
  expect(screen.queryAllByRole('button')).toHaveLength(0)
  expect(screen.queryByRole('header')).toBeNull()
})

test('back and close do the usual, unless the screen says otherwise', () => {
  const {unmount} = show({...title, showTitleSecondaryElement: true})
  fireEvent.press(screen.getByRole('button', {name: 'Back'}))
  fireEvent.press(screen.getByRole('button', {name: 'Close'}))
  expect(navigation.goBack).toHaveBeenCalledTimes(1)
  expect(navigation.pop).toHaveBeenCalledTimes(1)
  unmount()

  const own = jest.fn()
  show({...title, titlePrimaryElementOnPress: own})
  fireEvent.press(screen.getByRole('button', {name: 'Back'}))
  expect(own).toHaveBeenCalledTimes(1)
  // Still the one call from the first half: the screen's own handler replaces the usual one and
  // doesn't run beside it.
  expect(navigation.goBack).toHaveBeenCalledTimes(1)
})

test('a close element without its row is told to the developer', () => {
  show({showTitleSecondaryElement: true})
  expect(console.error).toHaveBeenCalledWith(
    expect.stringContaining("'showHeaderTitleContent' was marked as false"),
    {component: 'Header', screen: 'SendMoney'},
  )
})
