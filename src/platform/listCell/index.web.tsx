import {useEffect, useImperativeHandle, useRef, type Ref} from 'react'
import {View, type ViewProps} from 'react-native'
import {keepInReadingOrder} from './readingOrder'

type Side = 'clientWidth' | 'clientHeight'

/** What a row measures that was never seen. It is measured again when it is. */
const usual: Record<Side, number> = {clientWidth: 0, clientHeight: 0}

interface ListCellProps extends ViewProps {
  ref?: Ref<Record<Side, number>>
  /** Which row of the list it shows. */
  index: number
}

/**
 * In a browser a hidden tab has no size. A list that measured its rows there would find room for thousands of them, so
 * they keep the size that they had.
 */
export const ListCell = ({ref, index, ...cell}: ListCellProps) => {
  const view = useRef<View>(null)
  useEffect(() => {
    const row = view.current as unknown as HTMLElement | null
    if (row) keepInReadingOrder(row, index)
  }, [index])
  useImperativeHandle(ref, () => {
    const known = {...usual}
    const sizeOf = (side: Side) => {
      const size = (view.current as unknown as HTMLElement | null)?.[side]
      if (size) {
        known[side] = size
        usual[side] = size
      }
      return known[side]
    }
    return {
      get clientWidth() {
        return sizeOf('clientWidth')
      },
      get clientHeight() {
        return sizeOf('clientHeight')
      },
    }
  }, [])
  return <View ref={view} {...cell} />
}
