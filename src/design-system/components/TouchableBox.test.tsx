/*
 * Checks which styles win on a pressable box, and that they are the same while it loads, when it
 * is no button.
 */
import {render, screen} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import {SkeletonArea} from '../skeleton/SkeletonArea'
import {theme} from '../theme/theme'
import {TouchableBox, type TouchableBoxProps} from './TouchableBox'

/**
 * Gives the flattened style, in which later entries have already replaced earlier ones. On the way
 * it checks that there is a button only outside loading.
 */
const styleOf = (props: TouchableBoxProps, isLoading = false) => {
  render(
    <SkeletonArea connect={isLoading}>
      <TouchableBox testID="box" {...props} />
    </SkeletonArea>,
  )
  expect(screen.queryAllByRole('button')).toHaveLength(isLoading ? 0 : 1)
  return StyleSheet.flatten(screen.getByTestId('box').props.style)
}

// In turn: a card keeps its own shadow whatever it is given, its other defaults give way, and the
// style beats the shadow.
test.each([
  [
    {card: true, shadow: 'none'},
    {...theme.shadows.medium, padding: 30, backgroundColor: '#ffffff'},
  ],
  [
    {card: true, backgroundColor: 'grey'},
    {padding: 30, backgroundColor: '#f3f3f3'},
  ],
  [
    {shadow: 'large', style: {elevation: 9}},
    {...theme.shadows.large, elevation: 9},
  ],
] as const)('%j is drawn with %j, also while it loads', (props, style) => {
  expect(styleOf(props)).toMatchObject(style)
  expect(styleOf(props, true)).toMatchObject(style)
})

// Naming the property is enough to displace the default of 30, even with undefined.
test('a card given no padding has none', () =>
  expect(styleOf({card: true, p: undefined})).not.toHaveProperty('padding'))
