/*
 * Draws `OutdatedAppRoot` with no store or navigation around it and checks that its update button
 * appears.
 */
import type {ComponentType} from 'react'
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {OutdatedAppRoot} from './OutdatedAppRoot'

/** The phone's own view, which tells the measures. */
const measuringView = 'RNCSafeAreaProvider' as unknown as ComponentType
const phone = {
  frame: {x: 0, y: 0, width: 375, height: 812},
  insets: {top: 44, right: 0, bottom: 34, left: 0},
}

test('needs nothing around it', async () => {
  render(<OutdatedAppRoot />)
  const area = await waitFor(() => screen.UNSAFE_getByType(measuringView))
  // No native view measures anything in a test, so its event is fired by hand.
  fireEvent(area, 'insetsChange', {nativeEvent: phone})
  expect(screen.getByRole('button', {name: 'Update Zunto'})).toBeOnTheScreen()
})
