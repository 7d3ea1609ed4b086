/*
 * Holds the buttons of both kits to one rule by running the same steps on each.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Button} from './Button'

// Draws nothing, so no animation can report its end; the test moves the clock instead.
jest.mock('@/platform/lottie', () => ({LottiePlayer: () => null}))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const KITS = {
  older: (props: object) => <Button {...props}>Send</Button>,
  newer: (props: object) => <ZuntoButton label="Send" {...props} />,
}

test.each(Object.entries(KITS))(
  'a working button of the %s kit ignores presses until its ending has played',
  (_, draw) => {
    const onPress = jest.fn()
    const {rerender} = render(draw({onPress}))
    const press = () => fireEvent.press(screen.getByRole('button', {name: 'Send'}))
    press()
    rerender(draw({onPress, isLoading: true}))
    press()
    rerender(draw({onPress}))
    press()
    // Three presses, one call: the second fell into the loading, the third into the ending after
    // isLoading had gone back to false.
    expect(onPress).toHaveBeenCalledTimes(1)
    act(() => jest.advanceTimersByTime(2000))
    press()
    expect(onPress).toHaveBeenCalledTimes(2)
  },
)
