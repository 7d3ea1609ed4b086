import {render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {setHidden} from '@/overlays/setHidden'
import {OnboardingInterstitialModal} from './OnboardingInterstitialModal'

jest.mock('@/overlays/setHidden', () => ({setHidden: jest.fn()}))

const metrics = {
  frame: {x: 0, y: 0, width: 375, height: 812},
  insets: {top: 44, right: 0, bottom: 34, left: 0},
}

test('the status bar comes back when the back key takes the introduction away', () => {
  const page = {component: <Text>drawing</Text>, title: 'Pay Day', paragraph: 'Get paid.'}
  const {unmount} = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <OnboardingInterstitialModal pages={[page]} onClose={jest.fn()} />
    </SafeAreaProvider>,
  )
  expect(screen.getByText('Got it')).toBeTruthy()
  expect(setHidden).toHaveBeenLastCalledWith(true, 'fade')
  unmount()
  expect(setHidden).toHaveBeenLastCalledWith(false, 'fade')
})
