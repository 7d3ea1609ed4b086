import Decimal from 'decimal.js'
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

const floorToEven = (value: number) => Math.floor(value / 2) * 2
const ceilToEven = (value: number) => Math.ceil(value / 2) * 2

/** The scroll handler of a paging list: reports a page only when the list rests at the start of one. */
export const pageFromScrollOffset =
  (callback: (event: ScrollEvent, page: number) => void, steps: readonly unknown[]) =>
  (event: ScrollEvent) => {
    const {contentOffset, layoutMeasurement} = event.nativeEvent
    const width = layoutMeasurement.width
    // A hidden screen reports a width of nothing, from which no page can be told.
    if (!(width > 0)) return
    const x = new Decimal(contentOffset.x.toFixed(2))
    const page = x.div(width.toFixed(2)).toDecimalPlaces(0, Decimal.ROUND_HALF_UP).toNumber()
    const rests = steps.some(
      (_, index) => x.gte(floorToEven(width * index)) && x.lte(ceilToEven(width * index)),
    )
    if (rests) callback(event, page)
  }
