/*
 * Renders the view with a 24-pixel bar above and a 48-pixel bar below, and checks that screens
 * inside are told of no bars and a smaller frame.
 */
import {Text} from 'react-native'
import {SafeAreaProvider, useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context'
import {render, screen} from '@testing-library/react-native'
import {AndroidSafeAreaView} from './AndroidSafeAreaView'

const Insets = () => {
  const {top, bottom} = useSafeAreaInsets()
  const {y, height} = useSafeAreaFrame()
  return <Text>{`${top} and ${bottom}, ${height} from ${y} on`}</Text>
}

test('the room for the bars is left once', () => {
  const initialMetrics = {
    frame: {x: 0, y: 0, width: 360, height: 800},
    insets: {top: 24, right: 0, bottom: 48, left: 0},
  }
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <AndroidSafeAreaView>
        <Insets />
      </AndroidSafeAreaView>
    </SafeAreaProvider>,
  )
  expect(screen.toJSON()).toMatchObject({
    children: [{props: {style: {height: 24}}}, {props: {style: [{}, {marginBottom: 48}]}}],
  })
  // 800 - 24 - 48 leaves 728, starting below the upper bar at 24.
  expect(screen.getByText('0 and 0, 728 from 24 on')).toBeVisible()
})
