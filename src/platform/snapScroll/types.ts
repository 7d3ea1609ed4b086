import type {Ref} from 'react'
import type {ScrollView, ScrollViewProps} from 'react-native'

/** A horizontal scroll view that comes to rest at multiples of `interval`. */
export interface SnapScrollProps extends Omit<ScrollViewProps, 'horizontal' | 'snapToInterval'> {
  interval: number
  ref?: Ref<ScrollView>
}
