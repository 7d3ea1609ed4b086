/*
 * Drives the hook through a series of loading states and collects the data it returns after each
 * one, with a predicate that can be limited to the first load.
 */
import {renderHook} from '@testing-library/react-native'
import {useSkeletonData} from './useSkeletonData'

const shown = (isFirstLoadOnly: boolean, loadings: boolean[]) => {
  const {result, rerender} = renderHook(
    ({isLoading}: {isLoading: boolean}) =>
      useSkeletonData(
        {
          realData: 'real',
          placeHolderData: 'placeholder',
          isLoadingPredicate: ({increments}) => isLoading && (!isFirstLoadOnly || increments < 1),
        },
        [isLoading],
      ),
    {initialProps: {isLoading: loadings[0]}},
  )
  // The first rerender repeats the initial props, so no dependency changes and the predicate is
  // not asked a second time.
  return loadings.map((isLoading) => {
    rerender({isLoading})
    return result.current.data
  })
}

test('the first load alone shows the placeholder, or every load does', () => {
  expect(shown(true, [true, false, true])).toEqual(['placeholder', 'real', 'real'])
  expect(shown(false, [true, false, true])).toEqual(['placeholder', 'real', 'placeholder'])
  // An opening `false` equals the recorded start, so `increments` stays 0 and the next load still
  // counts as the first.
  expect(shown(true, [false, true, false, true])).toEqual(['real', 'placeholder', 'real', 'real'])
})
