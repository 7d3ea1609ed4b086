/*
 * Renders a one-page introduction under each platform and checks the props that reach the system
 * bar.
 */
import {render, screen} from '@testing-library/react-native'
import {Platform, Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {OnboardingInterstitialModal} from './OnboardingInterstitialModal'

// A string stands in for the component, so the bar renders as an element that can be found by that
// name.
jest.mock('@/platform/statusBar/systemBar', () => ({SystemBar: 'SystemBar'}))

/**
 * Given up front, since no native side measures the insets in a test.
 */
const metrics = {
  frame: {x: 0, y: 0, width: 375, height: 812},
  insets: {top: 44, right: 0, bottom: 34, left: 0},
}

test.each([
  ['ios', true],
  ['android', false],
] as const)('while an introduction is read, the clock is gone on %s: %s', (os, isHidden) => {
  const system = jest.replaceProperty(Platform, 'OS', os)
  const page = {component: <Text>drawing</Text>, title: 'Pay Day', paragraph: 'Get paid.'}
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <OnboardingInterstitialModal pages={[page]} onClose={jest.fn()} />
    </SafeAreaProvider>,
  )
  // A single page is also the last one, hence not "Next".
  expect(screen.getByText('Got it')).toBeTruthy()
  const [clock] = screen.UNSAFE_getAllByType('SystemBar' as never)
  expect(clock.props).toMatchObject({hidden: isHidden, barStyle: 'dark-content'})
  system.restore()
})
