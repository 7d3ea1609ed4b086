import type {MeasureWithin} from './types'

const boxOf = (view: unknown) => (view as HTMLElement).getBoundingClientRect()

/** The package's own browser form overlooks that a parent has been moved by a transform. */
export const measureWithin: MeasureWithin = (view, container, onMeasured) => {
  const {left, top, width, height} = boxOf(view)
  const outer = boxOf(container)
  onMeasured(left - outer.left, top - outer.top, width, height)
}
