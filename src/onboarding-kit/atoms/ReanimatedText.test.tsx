/*
 * Draws three texts in one loading area and compares what each of them shows.
 */
import {render, screen} from '@testing-library/react-native'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {ReanimatedText} from './ReanimatedText'

test('stays readable while its area loads', () => {
  render(
    <SkeletonArea connect>
      <ReanimatedText>E-mail</ReanimatedText>
      <ReanimatedText />
      <ReanimatedText disableLoading testID="empty" />
    </SkeletonArea>,
  )
  expect(screen.getByText('E-mail')).toBeVisible()
  // Just the second takes the placeholder: the first has words, the third opts out.
  expect(screen.getAllByText('Loading...')).toHaveLength(1)
  expect(screen.getByTestId('empty')).toHaveTextContent('')
})
