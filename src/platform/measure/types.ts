import type {View} from 'react-native'

/** Where a view stands in one that holds it. */
export type MeasureWithin = (
  view: View,
  container: View,
  onMeasured: (left: number, top: number, width: number, height: number) => void,
) => void
