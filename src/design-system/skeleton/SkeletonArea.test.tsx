/*
 * Renders a figure inside the area with loading on and off; the query skips hidden elements, so
 * only loading finds nothing.
 */
import {render, screen} from '@testing-library/react-native'
import {Text} from '../components/Text'
import {SkeletonArea} from './SkeletonArea'

test.each([true, false])('a placeholder’s invented figures are read to nobody: loading %s', (isLoading) => {
  render(
    <SkeletonArea connect={isLoading}>
      <Text>$1.00</Text>
    </SkeletonArea>,
  )
  expect(screen.queryByText('$1.00', {includeHiddenElements: false}) === null).toBe(isLoading)
})
