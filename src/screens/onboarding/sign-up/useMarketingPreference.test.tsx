/*
 * Runs the marketing step inside a real StepFlow and stack navigator to check how long the header
 * ignores presses after "Skip". Fake timers stand in for the wait.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {StepFlow} from '@/components/form-flow/StepFlow'
import type {ParentSignUpData, SignUpStepProps} from './types'
import {useMarketingPreference} from './useMarketingPreference'

const Stack = createStackNavigator()
const close = jest.fn()

/**
 * The hook puts "Skip" in the header by itself, so the step needs nothing to draw.
 */
const MarketingPreference = (page: SignUpStepProps) => {
  useMarketingPreference(page)
  return null
}
const steps = [
  {stepName: 'Marketing Preferences', component: MarketingPreference},
  {stepName: 'Terms and Conditions', component: () => null},
  {stepName: 'Account Created', component: () => null},
]
const SignUp = () => <StepFlow<Partial<ParentSignUpData>> title="Sign Up" steps={steps} onClose={close} />

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))
/**
 * Advancing inside act lets the state updates that the timers cause settle before the next press.
 */
const later = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

test('a slow second tap on "Skip" doesn’t close the sign-up; whoever means to can', async () => {
  // Set before rendering, so that the hook's 500 ms timer is a fake one.
  jest.useFakeTimers()
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="CreateParentAccount" component={SignUp} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  press('Skip')
  // 450 ms is still within the 500, so this "Close" must do nothing.
  await later(450)
  press('Close')
  expect(close).not.toHaveBeenCalled()
  // 450 + 50 = 500, so the header takes presses again.
  await later(50)
  press('Close')
  expect(close).toHaveBeenCalledTimes(1)
})
