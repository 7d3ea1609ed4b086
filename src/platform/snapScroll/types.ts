import type {Ref} from 'react'
import type {ScrollView, ScrollViewProps} from 'react-native'

/** A horizontal scroll view that comes to rest at multiples of `interval`. */
export interface SnapScrollProps extends Omit<ScrollViewProps, 'horizontal' | 'snapToInterval'> {
  interval: number
  /** The interval is the view's own width, which Android keeps more exactly than an interval in whole pixels. */
  pagingEnabled?: boolean
  ref?: Ref<ScrollView>
}
